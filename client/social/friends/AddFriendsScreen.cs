static class AddFriendsScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Add friends", Place.Fill()) { new AddFriendsMenu { title = "Add friends" } };
        return Frames.Window("Add friends", 760, 600, "add-friend", menu);
    }
}
