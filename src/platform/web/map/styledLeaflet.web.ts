// One module for both: `npm run dev` can't load a style sheet of its own later on.
import 'leaflet/dist/leaflet.css';

export * from 'leaflet';
