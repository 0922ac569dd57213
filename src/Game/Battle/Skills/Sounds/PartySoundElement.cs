namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>What goes from member to member climbs like a tune, instead of saying the same six times.</summary>
public class PartySoundElement : SoundElement
{
    /// <summary>A step for each place in the party, from the first on.</summary>
    public string[] steps = [];

    public override void GetAssetBundles(List<string> list) => list.AddRange(steps.Where(IsAsset));

    public override void RunElement()
    {
        if (recoveryFlag || steps.Length == 0)
            return;
        if (onceFlag)
        {
            foreach (var step in steps)
                PlaySE(step, UnheardVolume, 1);
            return;
        }
        var place = QorBattleManager.Instance.Alive()?.SearchPlayerUnitIndex(parentBattleController) ?? 0;
        PlaySE(steps[Math.Clamp(place, 0, steps.Length - 1)], 1, 1);
    }
}
