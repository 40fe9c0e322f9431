static class FriendsScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Friends", Place.Fill()) { new AddFriendToPartyMenu { title = "Friends" } };
        return Frames.Window("Friends", 976, 634, "friends", menu);
    }
}
