/**
 * What the map needs of its package's style sheet. The bundler would put the sheet itself into the client's first page,
 * where everybody waits for it.
 */
export const mapRules = `
.leaflet-container {overflow: hidden; background: #F1EFE9}
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-pane > svg, .leaflet-layer {
  position: absolute; left: 0; top: 0;
}
.leaflet-tile, .leaflet-marker-icon {user-select: none; -webkit-user-drag: none; pointer-events: none}
.leaflet-container img {max-width: none; max-height: none; padding: 0}
.leaflet-container img.leaflet-tile {mix-blend-mode: plus-lighter}
.leaflet-tile {visibility: hidden}
.leaflet-tile-loaded {visibility: inherit}
.leaflet-touch-drag.leaflet-touch-zoom {touch-action: none}
.leaflet-tile-pane {z-index: 200}
.leaflet-overlay-pane {z-index: 400}
.leaflet-marker-pane {z-index: 600}
.leaflet-zoom-animated {transform-origin: 0 0}
.leaflet-zoom-anim .leaflet-zoom-animated {transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1)}
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile {transition: none}
.leaflet-grab {cursor: grab}
.leaflet-dragging .leaflet-grab {cursor: grabbing}
.leaflet-top {position: absolute; top: 0; left: 0; z-index: 1000}
.leaflet-control-attribution {padding: 0 6px; background: rgba(255, 255, 255, 0.8); font: 12px/1.5 sans-serif}
`;
