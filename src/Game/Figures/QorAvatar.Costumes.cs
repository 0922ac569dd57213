namespace Vantoria.Game.Figures;

// Colours that a body changes between.
public partial class QorAvatar
{
    /// <summary>Kept for the next body.</summary>
    string nowCostumeName = "";

    /// <summary>Puts on a costume; without a name again the chosen one, or the body's first.</summary>
    public void ChangeCostume(string? costumeName)
    {
        if (!string.IsNullOrEmpty(costumeName))
            nowCostumeName = costumeName;
        if (GetAvatarBody() is not QorAvatarBodyEx body)
            return;
        if (nowCostumeName == "")
            nowCostumeName = body.initCostumeName;
        if (body.GetCostumeInfo(nowCostumeName) is not { } costume)
            return;

        nowEquip!.ClearCostumeQueue();
        foreach (var step in costume.animationSteps)
        {
            nowEquip.SetCostumeColor(true, step.rendererIndex, step.sortingOrder, step.targetColor, step.animationTime,
                step.animationTarget, step.colorAnimationType, step.startTime);
        }
    }

    public void ResetCostume()
    {
        nowCostumeName = "";
        ChangeCostume(null);
    }

    public string GetNowCostumeName() => nowCostumeName;
}
