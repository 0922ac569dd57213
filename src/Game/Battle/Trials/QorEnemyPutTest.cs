/*
 * Loads the enemy asset, scales it, enters it as an enemy unit and places it under this object.
 * GetBC gives null until a load has brought a QorEnemyBattleController2.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>Puts an enemy into a test scene.</summary>
public class QorEnemyPutTest : PutTest
{
    public string enemyAssetPath = "";
    public float enemyScale = 1;

    QorEnemyBattleController2? bc;

    public QorEnemyBattleController2? GetBC() => bc;

    protected override bool CanPut => enemyAssetPath != "";

    protected override IEnumerator PutAvatar()
    {
        yield return StartRoutine(Load(enemyAssetPath, "エネミー読み込み失敗!->"));
        // A failed load or another kind of controller ends here, with bc still null.
        if (ava.Alive()?.GetBattleController() is not QorEnemyBattleController2 enemy)
            yield break;
        bc = enemy;
        SetScale(enemy, enemyScale);
        Enter(enemy, UnitType.Enemy);
        enemy.SetDisplay(true, false);
        ava!.Transform.Parent = Transform;
    }
}
