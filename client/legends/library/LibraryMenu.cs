sealed class LibraryMenu : SingleMenu<LibraryMenu>;
