/*
 * Draws a toast in the browser as a layer over the client, one at a time. Each call first clears
 * the toast before it, then adds its own layer, sets two timers and replaces `clear` with the
 * function that undoes all of this.
 */
import {coverClient} from './frameBox.web';
import type {Toast} from './toast.types';

const SHOWN_FOR = 2500;

let clear = () => {};

export const toast: Toast = {
  short: text => {
    clear();
    const layer = document.createElement('div');
    const label = document.createElement('div');
    layer.setAttribute('role', 'status');
    Object.assign(layer.style, {
      position: 'fixed',
      zIndex: '1000',
      display: 'flex',
      alignItems: 'flex-end',
      justifyContent: 'center',
      boxSizing: 'border-box',
      padding: '0 24px 96px',
      pointerEvents: 'none',
    });
    Object.assign(label.style, {
      borderRadius: '22px',
      padding: '10px 20px',
      background: 'rgba(20, 30, 54, .92)',
      color: '#fff',
      font: '0.9375rem/1.5 IBMPlexSansThai, sans-serif',
      textAlign: 'center',
      overflowWrap: 'anywhere',
    });
    layer.append(label);
    const uncover = coverClient(layer);
    document.body.append(layer);
    // A live region tells what changes in it, so the text comes after the region.
    const speak = setTimeout(() => {
      label.textContent = text;
    }, 20);
    const end = setTimeout(() => clear(), SHOWN_FOR);
    // Both timers have to stop here: a leftover `end` would call the `clear` of the next toast and
    // take that away early.
    clear = () => {
      clearTimeout(speak);
      clearTimeout(end);
      uncover();
      layer.remove();
      clear = () => {};
    };
  },
};
