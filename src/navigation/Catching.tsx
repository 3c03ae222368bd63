import {Component, type ReactNode} from 'react';

interface CatchingProps {
  /** Takes the place of `children` when they can't be drawn. `redraw` tries them again. */
  instead: (redraw: () => void) => ReactNode;
  children: ReactNode;
}

/** Keeps a fault in drawing to the part of the screen that it happens in: without it nothing at all would be left. */
export class Catching extends Component<CatchingProps, {failed: boolean}> {
  static getDerivedStateFromError = () => ({failed: true});

  override state = {failed: false};

  override render() {
    return this.state.failed ? this.props.instead(() => this.setState({failed: false})) : this.props.children;
  }
}
