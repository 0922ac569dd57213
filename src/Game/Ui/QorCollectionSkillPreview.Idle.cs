namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorCollectionSkillPreview
{
    /// <summary>The screen below is built anew.</summary>
    public void DestroySkillPreview()
    {
        if (!QorPopUpManager.Instance.CheckDrawPopUp())
            Release();
    }
}
