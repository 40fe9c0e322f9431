namespace Engine;

/// <summary>Runs an operation when it is clicked. What it was built with stays; <c>Action</c> belongs to whoever shows it just now.</summary>
public class Button(Action? always = null) : Widget, IClickable
{
    public Action? Action { get; set; }

    public virtual void Clicked(Press press) => Click();

    public void Click()
    {
        if (!IsInteractable)
            return;
        always?.Invoke();
        Action?.Invoke();
    }
}
