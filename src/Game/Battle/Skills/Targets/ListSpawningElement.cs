namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Makes one child each time it runs, from a list of assets.</summary>
public abstract class ListSpawningElement : SpawningElement
{
    public string[] spawnAssetNames = [];
    public SpawnMode spawnMode;

    /// <summary>Index of the last child; kept when the element is reused.</summary>
    public int spawnIndex = -1;

    public bool copyAtkPower = true;
    public bool throughWallWithoutBullet;

    /// <summary>Nothing more comes while this is false, and the list stays where it is.</summary>
    protected virtual bool IsReady => true;

    public override void GetAssetBundles(List<string> list) => list.AddRange(spawnAssetNames);

    public override void RunElement()
    {
        if (!IsLive || spawnAssetNames.Length == 0 || !IsReady)
            return;
        spawnIndex = NextIndex(spawnMode, spawnIndex, spawnAssetNames.Length);
        Spawn(spawnAssetNames[spawnIndex]);
    }

    protected abstract void Spawn(string name);

    /// <inheritdoc cref="SpawningElement.MakeUnit"/>
    protected QorBattleController2? MakeUnit(string name, Vector3 position, Quaternion rotation, bool throughWalls) =>
        MakeUnit(name, position, rotation, throughWalls, copyAtkPower);
}
