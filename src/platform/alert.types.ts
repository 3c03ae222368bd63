export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface Alert {
  /**
   * Shows a dialog, its buttons in the order given; without buttons it has one "OK". Every button closes it.
   * `cancelable`: the back key and a press outside close it too, without calling any button. Off by default.
   */
  show(title: string, message?: string, buttons?: readonly AlertButton[], options?: {cancelable?: boolean}): void;
}
