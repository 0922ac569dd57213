namespace Vantoria.Game.Ui;

/// <summary>Explains what the lines about a thing only name: its leader skill, whom a dress calls, and what it does on a stage.</summary>
public class SkillDetailButton : Component
{
    public Template SkillDetailPrefab;

    int item;

    internal QorSkillDetailDialog? SkillDetail { get; private set; }

    internal bool IsOpen => SkillDetail.Alive() != null;

    /// <summary>Screen in front of which the description opens.</summary>
    internal Transform Screen { get; set; }

    /// <summary>The button is there as long as there is something to tell.</summary>
    internal void Offer(int thing)
    {
        item = thing;
        Object.SetActive(ThingFacts.Explained(thing) != "");
    }

    public void TapSkillDetail()
    {
        if (IsOpen || QorPopUpManager.Instance.CheckDrawPopUp() || Instantiate(SkillDetailPrefab, Screen) is not { } made)
            return;
        made.Transform.LocalScale = Vector3.One;
        SkillDetail = made.Get<QorSkillDetailDialog>()!;
        SkillDetail.OpenSkillDetailPopUp(item, Object, nameof(CloseSkillDetailDialog));
    }

    /// <summary>Called by the dialog when it closes.</summary>
    public void CloseSkillDetailDialog()
    {
        Destroy(SkillDetail.Alive()?.Object);
        SkillDetail = null;
    }

    /// <summary>Another thing has come in front: nobody would hear that its description closes.</summary>
    protected override void DisableStep() => CloseSkillDetailDialog();

    /// <summary>Closes the description; false when none is open.</summary>
    internal bool GoBack()
    {
        if (SkillDetail.Alive() is not { } words)
            return false;
        if (words.TweenMoveCheck())
        {
            QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
            words.TapOK();
        }
        return true;
    }
}
