namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Which child it shoots depends on how often it has run, and on chance.</summary>
public class QorSkillRuncountTargetSpawnElement2 : QorSkillTargetSpawnElement2
{
    public SpawnAssetGroup[] spawnAssetGroup = [];

    public override void GetAssetBundles(List<string> list) =>
        list.AddRange(spawnAssetGroup.SelectMany(group => group.assetList).Select(asset => asset.assetPath));

    public override void RunElement()
    {
        if (!IsLive || spawnAssetGroup.Length == 0)
            return;
        if (runFrameCount == 1 && parentBattleController.Alive() is QorISkillElementMessageReceiver receiver)
        {
            // The owner may say how often it runs; also not at all.
            receiver.NofitySkillElementMessage(this);
            if (runCount < 1)
                return;
        }
        if (GetSpawnAssetName() is { Length: > 0 } name)
            Spawn(name);
    }

    protected virtual string GetSpawnAssetName()
    {
        if (Array.Find(spawnAssetGroup, group => runFrameCount >= group.startRunCount && runFrameCount < group.endRunCount) is not { } group)
            return "";
        var left = group.assetList.Length > 1 ? Rand.Range(0f, group.assetList.Sum(asset => asset.rate)) : 0;
        foreach (var asset in group.assetList)
        {
            left -= asset.rate;
            if (left <= 0)
                return asset.assetPath;
        }
        return "";
    }

    /// <summary>Assets for a range of runs; the second number is exclusive.</summary>
    public record SpawnAssetGroup
    {
        public int startRunCount, endRunCount;
        public SpawnAssetList[] assetList = [];
    }

    public record SpawnAssetList
    {
        public string assetPath = "";

        /// <summary>Weight of the random choice within its group.</summary>
        public int rate;
    }
}
