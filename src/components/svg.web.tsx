/*
 * Passes SVG props straight on to the browser's own elements, under the names Svg, Path and
 * Circle.
 */
import type {SVGProps} from 'react';

// Browsers draw these by themselves.
export const Svg = (props: SVGProps<SVGSVGElement>) => <svg {...props} />;
export const Path = (props: SVGProps<SVGPathElement>) => <path {...props} />;
export const Circle = (props: SVGProps<SVGCircleElement>) => <circle {...props} />;
