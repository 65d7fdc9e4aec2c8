/** A rule of the Google Maps style format. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: { visibility: 'off' }[];
}

function hide(featureType?: string, elementType?: string): MapStyleRule {
  return {
    ...(featureType && { featureType }),
    ...(elementType && { elementType }),
    stylers: [{ visibility: 'off' }],
  };
}

export const mapStyle = {
  counties: [
    hide(undefined, 'labels'),
    hide('administrative', 'geometry'),
    hide('administrative.land_parcel'),
    hide('administrative.neighborhood'),
    hide('poi'),
    hide('road', 'labels.icon'),
    hide('transit'),
  ],
  fishingWaters: [
    hide('poi', 'labels.text'),
    hide('poi.business'),
    hide('road', 'labels.icon'),
    hide('transit'),
  ],
};
