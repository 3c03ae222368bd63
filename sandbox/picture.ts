/*
 * Turns a picture path into a PNG: the beginning of the path picks caption and colours, an SVG is
 * written from them, and resvg renders it. Each look is drawn once and kept as long as the process
 * runs, so paths with the same beginning share one picture.
 */
import {Resvg} from '@resvg/resvg-js';
import type {Page} from './service';

const FONT = 'node_modules/@expo-google-fonts/ibm-plex-sans-thai/500Medium/IBMPlexSansThai_500Medium.ttf';

/** Caption, on one line or two, and colours by the beginning of the picture's path. */
const looks: [string, string, string, string][] = [
  ['banner/1', 'รับเงินคืน 50 บาท\n50 Baht cashback', '#013ca6', '#00a1e0'],
  ['banner/2', 'จ่ายบิลไม่ต้องต่อคิว\nPay bills without queuing', '#f26522', '#fdb913'],
  ['banner/3', 'โอนฟรีทุกธนาคาร\nFree transfers to all banks', '#00843d', '#9bcb3c'],
  ['ais', 'AIS', '#6cb33f', '#b2d235'],
  ['dtac', 'dtac', '#19aae1', '#7fd1f0'],
  ['true', 'TrueMove H', '#e3262e', '#f58f94'],
  ['bank/102', 'C', '#0f766e', '#2dd4bf'],
  ['bank/103', 'L', '#9a3412', '#fb923c'],
  ['bank/104', 'A', '#6b21a8', '#c084fc'],
  ['bank', 'B', '#013ca6', '#4a7fd6'],
  ['campaign', 'เงินคืน\nCashback', '#7a3cc2', '#c08ff0'],
  ['branch', 'Bravik', '#4a5568', '#a0aec0'],
];

const drawn = new Map<string, Page>();

/** Draws a picture for a path that the service has named. */
export const picture = (path: string): Page => {
  // The first match wins, so `bank/102` has to stand before the plain `bank`. `bank/999` falls
  // through to `B`, and a path without a match gets `Orvane`.
  const [start, caption, from, to] = looks.find(([name]) => path.startsWith(name)) ?? [
    '',
    'Orvane',
    '#013ca6',
    '#00a1e0',
  ];
  const known = drawn.get(start);
  if (known) return known;
  const [width, height, size] = start.startsWith('bank') ? [200, 200, 110] : [960, 480, 96];
  const [title, subtitle = ''] = caption.split('\n');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#g)"/>
    <g text-anchor="middle" font-family="IBM Plex Sans Thai" fill="#fff">
      <text x="50%" y="${subtitle ? '42%' : '50%'}" dy="0.35em" font-size="${size}">${title}</text>
      <text x="50%" y="66%" dy="0.35em" font-size="${size / 2}">${subtitle}</text>
    </g>
  </svg>`;
  // Without system fonts the picture does not depend on what the machine has installed. The font's
  // path is relative, so the process has to run from the folder that holds `node_modules`.
  const image = new Resvg(svg, {font: {fontFiles: [FONT], loadSystemFonts: false}});
  const page = {type: 'image/png', content: image.render().asPng()};
  drawn.set(start, page);
  return page;
};
