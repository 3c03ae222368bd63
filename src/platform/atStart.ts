// What must have run before the first component is drawn, though nothing uses it yet.
import './application';
import './motion';
import './phoneRoot';
import './push';
import './splash';
