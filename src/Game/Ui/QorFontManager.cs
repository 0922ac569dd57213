namespace Vantoria.Game.Ui;

/// <summary>Gives labels the font of the player's language. For template authors; no template uses it yet.</summary>
public partial class QorFontManager : Component
{
    /// <summary>Japanese, Korean, and one for all others.</summary>
    public Font?[] FontTex = new Font?[3];

    static QorFontManager? instance;

    public static QorFontManager Instance => Objects.Only(ref instance);

    static int Slot => QorOptionSettings.Instance?.GetOptionLaungage() switch
    {
        LanguageType.JPN => 0,
        LanguageType.KR => 1,
        _ => 2,
    };

    void SetFont(Label? Text) => Text.Alive()?.Font = FontTex[Slot];

    void SetFontSize(Label? Text, float size)
    {
        if (Text != null && Text.Transform.LocalScale.X != size)
            Text.Transform.LocalScale = new(size, size, 0);
    }

    /// <summary>The font and a text with its parameters.</summary>
    public void SetFontAll(Label? Text, int ID, JsonList? param)
    {
        SetFont(Text);
        Text.Alive()?.Text = Tables.GetText(ID, param);
    }

    public void SetFontAll(SceneObject Obj, int ID, JsonList? param) => SetFontAll(Obj.Get<Label>(), ID, param);

    protected override void CreationStep() => instance = this;
}
