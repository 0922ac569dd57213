/*
 * Takes the player's typing for one field and keeps three things in step: the stored Text, a
 * TextEditor with its own copy, caret and selection, and a TextView that prints on the label.
 * Characters come in through Put and other keys through Press; Changes then copies an edited text
 * from the editor to Text and raises Changed. The field that has the keys is held in
 * UiInput.Typing, so at most one is selected. Show redraws and makes the view when it first finds
 * a label, so code that asks the view for places tests it for null.
 */
using Vantoria.Engine.Physics;

namespace Vantoria.Engine.Ui.Writing;

/// <summary>A field for the player's text.</summary>
public sealed class TextInput : Component
{
    /// <summary>Seconds for which the caret is shown, and then hidden.</summary>
    const float Blink = 0.5f;

    /// <summary>Seconds for which <see cref="Refusal"/> is shown.</summary>
    const float RefusalTime = 4;

    static readonly Color grey = new(0.55f, 0.55f, 0.55f);

    public Label? Label;

    /// <summary>Placeholder, shown in grey while the field is empty and not selected.</summary>
    public string DefaultText = "";

    /// <summary>0: any number.</summary>
    public int MaxChars;

    /// <summary>Counts only the lines that the player begins; 0: any number.</summary>
    public int MaxLines;

    public bool Numbers, Password, MultiLine;

    /// <summary>Whoever types without touching the field first replaces its text: for amounts, which are never empty.</summary>
    public bool StartsAnew;

    /// <summary>Says that a character that was just typed can't be shown.</summary>
    public SceneObject? Refusal;

    /// <summary>The button that takes the text: Enter clicks it, too.</summary>
    public SceneObject? EnterButton;

    /// <summary>Null: its own object.</summary>
    public SceneObject? EventReceiver;

    public string FunctionName = "OnSubmit";
    public EventList<string> Changed = new(), Submitted = new();

    readonly TextEditor editor = new();
    TextView? view;
    /// <summary>
    /// The label's own colour, kept when the view is made, because Show paints the label grey for
    /// the placeholder.
    /// </summary>
    Color ink;
    /// <summary>
    /// Show sets sinceKey back to 0 while the field is selected, so the caret stays lit during
    /// typing.
    /// </summary>
    float sinceKey, refusalLeft;
    bool caretOn;

    [field: Stored]
    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (field == value)
                return;
            field = value;
            // After typing, the editor already holds this text, and Set would throw its caret to
            // the end.
            if (editor.Text != value)
                editor.Set(value);
            Show();
        }
    } = "";

    public bool Selected
    {
        get => UiInput.Typing == this;
        set
        {
            if (value == Selected || value && !Running)
                return;
            var before = UiInput.Typing;
            UiInput.Typing = value ? this : null;
            // Show reads Selected, so the field that loses the keys redraws only after Typing has
            // changed. On deselecting, that is this field itself.
            before?.Show();
            if (!value)
            {
                Refusal.Alive()?.SetActive(false);
                return;
            }
            editor.Set(Text);
            Show();
        }
    }

    /// <summary>Selects the whole text, so that typing replaces it.</summary>
    public void SelectAll()
    {
        Selected = true;
        // The setter refuses a field that isn't running.
        if (!Selected)
            return;
        editor.Select(0, Text.Length);
        Show();
    }

    /// <summary>A window opens around it, and typing replaces its text. On a phone the keyboard would cover half of the screen.</summary>
    public void ReadyToType()
    {
        if (Device.Kind == DeviceKind.Desktop)
            SelectAll();
    }

    protected internal override void CreationStep() => Show();

    protected internal override void StartStep() => Show();

    protected internal override void EnableStep() => UiInput.Add(this);

    protected internal override void DisableStep()
    {
        UiInput.Remove(this);
        Selected = false;
    }

    protected internal override void FrameStep()
    {
        if (!Selected)
            return;
        if (refusalLeft > 0 && (refusalLeft -= Time.SteadyFrame) <= 0)
            Refusal.Alive()?.SetActive(false);
        sinceKey += Time.SteadyFrame;
        // With 0.5 the period is one second: 0.3 shows the caret, 0.7 hides it, 1.2 leaves 0.2 and
        // shows it again.
        var on = sinceKey % (2 * Blink) < Blink;
        if (on == caretOn)
            return;
        caretOn = on;
        view?.Blink(on);
    }

    /// <summary>The player is done: by Enter, Escape or a touch elsewhere.</summary>
    internal void Submit()
    {
        if (!Selected)
            return;
        // Deselected before anyone is told, so that a receiver may select a field again and it
        // stays selected.
        Selected = false;
        Receiver.Tell(Object, EventReceiver, FunctionName, Text);
        Submitted.Raise(Text);
    }

    /// <summary>Characters as typed, composed by the system where the script needs it.</summary>
    internal void Put(string text)
    {
        Allow();
        Changes(editor.Put(text));
        // Asked even when nothing changed: a text refused as a whole changes nothing but still
        // needs the hint.
        if (!editor.HasRefused)
            return;
        refusalLeft = RefusalTime;
        Refusal.Alive()?.SetActive(true);
    }

    internal void Press(Key key, bool control, bool shift)
    {
        Allow();
        switch (key)
        {
            // Must stand before the plain Enter below, which would submit.
            case Key.Enter when MultiLine && shift:
                Changes(editor.Put("\n"));
                break;
            case Key.Enter or Key.Escape:
                Submit();
                // The text is submitted before the click, and a button whose collider isn't
                // running gets none. Escape submits without a click.
                if (key == Key.Enter && EnterButton.Alive() is { } button && button.Get<Collider>() is { Running: true })
                    button.Send("OnClick");
                break;
            case Key.Tab:
                UiInput.GoOn(this, back: shift);
                break;
            case Key.Backspace or Key.Delete:
                Changes(editor.Erase(ahead: key == Key.Delete, word: control));
                break;
            case Key.Left or Key.Right:
                editor.Step(ahead: key == Key.Right, word: control, select: shift);
                Show();
                break;
            case Key.Up or Key.Down when MultiLine && view != null:
                editor.MoveTo(view.PlaceBeside(editor.Caret, key == Key.Up ? -1 : 1), select: shift);
                Show();
                break;
            case Key.Home or Key.End:
                // In "ab\ncd" with the caret at 4, the line is 3 to 5, so Home goes to 3, and with
                // Control to 0.
                var (start, end) = MultiLine && !control && view != null ? view.LineOf(editor.Caret) : (0, Text.Length);
                editor.MoveTo(key == Key.Home ? start : end, select: shift);
                Show();
                break;
            case Key.A when control:
                editor.Select(0, Text.Length);
                Show();
                break;
            // Without a selection the clipboard keeps what it has.
            case Key.C or Key.X when control && !Password && editor.Selection != "":
                Device.Clipboard = editor.Selection;
                if (key == Key.X)
                    Changes(editor.Put(""));
                break;
            case Key.V when control:
                Put(Device.Clipboard);
                break;
        }
    }

    void OnPress(bool down)
    {
        if (!down || !Enabled)
            return;
        if (StartsAnew && !Selected)
        {
            SelectAll();
            // Placing the caret now would drop the selection; the next press does that.
            return;
        }
        // Comes before MoveTo, because selecting puts the caret at the end.
        Selected = true;
        if (PlaceUnderPointer() is not { } place)
            return;
        editor.MoveTo(place, select: false);
        Show();
    }

    void OnDrag(Vector2 pixels)
    {
        if (!Selected || PlaceUnderPointer() is not { } place)
            return;
        // The anchor stays where the press put it.
        editor.MoveTo(place, select: true);
        Show();
    }

    int? PlaceUnderPointer() =>
        view != null && Text != "" && Pointer.Current is { } pointer && Label.Alive()?.Transform.Parent is { } plane
            ? view.PlaceAt(pointer.On(plane))
            : null;

    /// <summary>
    /// Without a label the font is null, and the editor then checks no glyphs.
    /// </summary>
    void Allow() => (editor.MaxChars, editor.MaxLines, editor.Numbers, editor.MultiLine, editor.Font) =
        (MaxChars, MaxLines, Numbers, MultiLine, Label.Alive()?.UsedFont);

    void Changes(bool changed)
    {
        if (!changed)
            return;
        var text = editor.Text;
        if (text == Text)
        {
            // Typing "a" over a selected "a" moves the caret but leaves the text equal, so the
            // setter would not redraw.
            Show();
            return;
        }
        Text = text;
        Changed.Raise(text);
    }

    void Show()
    {
        if (Label == null || Object.IsTemplate)
            return;
        if (view == null)
        {
            view = new(Label);
            ink = Label.Color;
        }
        Allow();
        // One star for each char keeps the editor's places valid in the shown text.
        var shown = Password ? new string('*', Text.Length) : Text;
        if (Selected)
        {
            (sinceKey, caretOn) = (0, true);
            Label.Color = ink;
            view.ShowEdited(editor, shown, caretOn);
        }
        else
        {
            Label.Color = Text == "" ? grey with { A = ink.A } : ink;
            view.ShowPlain(Text == "" ? DefaultText : shown, MultiLine);
        }
    }
}
