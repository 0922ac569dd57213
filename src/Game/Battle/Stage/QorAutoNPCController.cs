using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>Comes to a unit's help by itself.</summary>
public partial class QorAutoNPCController : QorAssetBundleCollection
{
    public QorBattleController2? m_Target;

    /// <summary>Seconds between two looks at whether it has finished.</summary>
    public float m_WaitForSeconds = 1;

    internal bool m_IsFinished;

    public virtual IEnumerator Run()
    {
        Initialize();
        do
            yield return Wait.Seconds(m_WaitForSeconds);
        while (!m_IsFinished);
    }

    /// <summary>Begins what it came for.</summary>
    public virtual void Initialize() { }

    public void Finish() => m_IsFinished = true;
}
