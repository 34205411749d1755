// Starts the game in the page.
document.title = 'Ghost Arena';
