/// <summary>Shows items in one of <c>Lists</c>, a <typeparamref name="TRow"/> for each. Rows are reused, never destroyed.</summary>
public sealed class RowList<TRow>
    where TRow : Component
{
    readonly List<TRow> rows = [];
    readonly SceneObject content;
    readonly Func<SceneObject> createRow;
    readonly SceneObject? emptyNote;
    SceneObject? loadingNote;

    /// <summary><c>empty</c> is the term shown while there are no items.</summary>
    public RowList(SceneObject list, Func<SceneObject> createRow, string? empty = null)
    {
        Element = list;
        content = list.FindChild("Content") ?? throw new ArgumentException($"\"{list}\" has no child \"Content\"");
        this.createRow = createRow;
        if (empty == null)
            return;
        emptyNote = ListNotes.Empty(empty);
        emptyNote.Active = false;
        list.Add(emptyNote);
    }

    /// <summary>The list's element, for the screen to add.</summary>
    public SceneObject Element { get; }

    /// <summary>The rows that show an item, also while the list itself is hidden.</summary>
    public IEnumerable<TRow> Shown => rows.Where(row => row.Owner.Active);

    /// <summary>Fills a row for each item and hides the rest. The actions of a row's buttons are cleared before <c>fill</c>.</summary>
    public void Show<TItem>(IEnumerable<TItem> items, Action<TRow, TItem> fill)
    {
        int count = 0;
        foreach (var item in items)
            fill(TakeRow(count++), item);
        HideFrom(count);
        emptyNote?.Active = count == 0;
        loadingNote?.Active = false;
    }

    /// <summary>Hides the rows and shows a loading note until the next <c>Show</c>.</summary>
    public void ShowLoading()
    {
        HideFrom(0);
        emptyNote?.Active = false;
        if (loadingNote == null)
            Element.Add(loadingNote = ListNotes.Loading());
        loadingNote.Active = true;
    }

    /// <summary>Hides all rows.</summary>
    public void Clear() => HideFrom(0);

    TRow TakeRow(int index)
    {
        if (index == rows.Count)
        {
            var element = createRow();
            rows.Add(element.Find<TRow>() ?? throw new InvalidOperationException($"\"{element}\" has no {typeof(TRow).Name}"));
            content.Add(element);
        }
        var row = rows[index];
        foreach (var button in row.Owner.FindAllBelow<Button>(withInactive: true))
            button.Action = null;
        row.Owner.Active = true;
        return row;
    }

    void HideFrom(int first)
    {
        foreach (var row in rows.Skip(first))
            row.Owner.Active = false;
    }
}
