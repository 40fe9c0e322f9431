namespace Engine;

/// <summary>A clickable widget. The constructor's callback is permanent; <c>Action</c> is a second one that can be rebound.</summary>
public class Button(Action? always = null) : Widget, IClickable
{
    public Action? Action { get; set; }

    public void Clicked(Press press) => Click();

    public virtual void Click()
    {
        if (!IsUsable)
            return;
        always?.Invoke();
        Action?.Invoke();
    }
}
