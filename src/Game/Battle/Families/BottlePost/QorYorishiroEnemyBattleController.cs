using System.Collections;

namespace Vantoria.Game.Battle.Families.BottlePost;

/// <summary>When it falls, what it has swallowed begins to shine.</summary>
public class QorYorishiroEnemyBattleController : QorEnemyBattleController2
{
    public int m_IndexMaterialForBodyLight = 1;

    /// <summary>Seconds until it begins, and until all of it is seen.</summary>
    public float m_StartDelayTimeForBodyLight = 1.8f, m_AnimationTimeForBodyLight = 1.2f;

    public string PropertyNameForBodyLight = "_TintColor";
}
