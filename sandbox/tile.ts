import type {Answer} from './walletServer';

const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 256 256">
  <path fill="#f1efe9" d="M0 0h256v256H0z"/>
  <path fill="#dcebd3" d="M150 24h82v66h-82z"/>
  <path fill="none" stroke="#fff" stroke-width="6" d="M64 0v256M192 0v256M0 192h256"/>
  <path fill="none" stroke="#fde3a7" stroke-width="12" d="M0 112h256M128 0v256"/>
</svg>`;

/** A piece of a made-up map, the same everywhere: the streets go on in the next one. */
export const tile: Answer = {
  status: 200,
  headers: {'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=3600'},
  content: svg,
};
