namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorFontManager
{
    void SetFont(SceneObject Obj) => SetFont(Obj.Get<Label>());

    void SetFontSize(SceneObject Obj, float size) => SetFontSize(Obj.Get<Label>(), size);
}
