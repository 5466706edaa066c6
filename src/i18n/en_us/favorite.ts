export default {
  addToFavorite: 'Add to favorites',
  removeFromFavorite: 'Remove from favorites',
  removeFromFavoriteMessage: 'Are you sure to remove "{0}" from favorites?',
  dropHere: 'Drop here',
  maximumOverheadError: 'You can add up to four items to the favorites',
  title: 'Title',
  selectColor: 'Choose a colour',
  guideFavorites: 'To add an item to the favorites, hold your finger on it and drag it there',
  emptyFavoriteListText: 'Drag your favorite services here',
  errorFavoriteTitle: 'Please enter a title for the item',
};
