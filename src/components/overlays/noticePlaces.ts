type Edge = 'top' | 'bottom';

interface Place {
  edge: Edge;
  height: number;
  onMove(distanceFromEdge: number): void;
}

const GAP = 8;
let places: readonly Place[] = [];

const arrange = (edge: Edge): void => {
  let distance = 0;
  for (const place of places.filter(other => other.edge === edge)) {
    place.onMove(distance);
    distance += place.height + GAP;
  }
};

/** Finds room for notices that show at the same time: the latest lies at the edge, the others make way for it. */
export const takePlace = (edge: Edge, onMove: Place['onMove']) => {
  const place: Place = {edge, height: 0, onMove};
  places = [place, ...places];
  return {
    setHeight(height: number) {
      place.height = height;
      arrange(edge);
    },
    leave() {
      places = places.filter(other => other !== place);
      arrange(edge);
    },
  };
};
