namespace Engine;

// A vertical opening into a neighbouring cell.
readonly record struct NavigationPortal(NavigationCell Into, float X, float Low, float High);
