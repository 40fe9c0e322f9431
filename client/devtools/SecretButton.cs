// A way back for developers who have hidden the interface: hardly visible until the mouse is over it.
static class SecretButton
{
    const float Faint = 0.1f;

    public static SceneObject Create(string name, Place place)
    {
        var button = Buttons.Icon("spectate", place);
        var look = new Group { Alpha = Faint };
        button.Name = name;
        button.Add(look);
        button.Add(new OnHover(() => look.Alpha = 1, () => look.Alpha = Faint));
        button.Active = false;
        return button;
    }
}
