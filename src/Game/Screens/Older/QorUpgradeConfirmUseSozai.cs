namespace Vantoria.Game.Screens.Older;

/// <summary>Asks how many pieces of a material are used. All that there is use for can be taken at once.</summary>
public class QorUpgradeConfirmUseSozai : QorMaterialSetDialog
{
    /// <summary>Only seen with copies of the thing itself: they cost nothing.</summary>
    public SceneObject CopyNote;

    public void OnClick_AllBtn()
    {
        if (!IsBusy)
            Choose(Most);
    }

    internal override void SetMaterialSetDialog(MaterialPanel panel, QorItemClass material)
    {
        base.SetMaterialSetDialog(panel, material);
        CopyNote.SetActive(material.itemId == panel.Target!.Item);
    }
}
