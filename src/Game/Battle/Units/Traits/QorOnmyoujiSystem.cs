namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Talismans that protect a unit: repeats of one effect, each with a model in a ring that turns about the unit.</summary>
public class QorOnmyoujiSystem
{
    /// <summary>Degrees by which each new talisman is turned on from the one before, so that no two look alike.</summary>
    const float NextTurn = 137.5f;

    const float FaintestRing = 0.01f;

    public SceneObject? ofudaPrefab;

    /// <summary>The most, by skill level.</summary>
    public int[] ofudaCounts = [];

    /// <summary>New ones after an attack.</summary>
    public int attackRestoreCount = 1;

    /// <summary>Degrees a second.</summary>
    public float ofudaRotationSpeed = 60;

    /// <summary>Radius of the ring.</summary>
    public float ofudaLength = 1.5f;

    /// <summary>Of the ring's middle: its depth in the world, and how far it lies above the unit's place.</summary>
    public float ofudaXOffset = 1.5f, ofudaYOffset = 0.3f;

    public float ofudaScale = 1;

    /// <summary>Talismans do not turn with the ring.</summary>
    public bool ofudaBillboard = true;

    /// <summary>Goes with the unit; below it the node that turns and has the talismans.</summary>
    public Transform? ofudaCenterTransform, ofudaRotationTransform;

    public string buffIdleSkillName = "", buffInvalidSkillName = "", buffBreakSkillName = "", buffDamageSkillName = "", buffAttackSkillName = "";
    public string ofudaRestoreSkillName = "";

    internal readonly List<SceneObject> ofudas = [];

    int made;

    /// <summary>The effect whose repeats are talismans.</summary>
    protected virtual BuffType Talisman => BuffType.Onmyouji;

    public virtual void getAssetBundleNames(List<string> abnames) => abnames.AddRange(
        [buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, ofudaRestoreSkillName]);

    /// <summary>In each frame.</summary>
    public void Update(QorBattleController2 bc) => adjustOfudaObjectCount(bc);

    /// <summary>After the unit has moved.</summary>
    public void LateUpdate(QorBattleController2 bc)
    {
        if (ofudaCenterTransform == null || ofudaRotationTransform == null)
            return;
        var place = bc.Transform.Position;
        ofudaCenterTransform.Rotation = Quaternion.Identity;
        ofudaCenterTransform.Position = new(ofudaXOffset, place.Y + ofudaYOffset, place.Z);
        if (bc.GetSkillManager()?.IsZedareHitStop() != true)
            ofudaRotationTransform.Rotate(new(ofudaRotationSpeed * Time.Frame, 0, 0));
        ofudaRotationTransform.LocalScale = new(ofudaScale);
        if (!ofudaBillboard)
            return;
        foreach (var ofuda in ofudas)
            ofuda.Alive()?.Transform.Rotation = Quaternion.Identity;
    }

    /// <summary>With the unit; the ring is made anew when that is back.</summary>
    public void OnDisable()
    {
        ofudas.ForEach(ofuda => Objects.Destroy(ofuda));
        ofudas.Clear();
    }

    public void SetNowMode(QorPlayerBattleController2 pbc)
    {
        if (pbc.nowMode == CharaMode.Win)
            pbc.ResetAllSkillBuff(false);
    }

    /// <summary>A unit that waits for its shot has all of them again.</summary>
    public void battleChangeMode(QorBattleController2 bc, int skilllv)
    {
        if (bc.nowMode is CharaMode.Set or CharaMode.RouletteWait)
            RestoreOfuda(bc, skilllv);
    }

    public virtual void RestartSkillPreView(QorPlayerBattleController2 pbc, int skilllv) => RestoreOfuda(pbc, skilllv);

    /// <summary>As many as the skill level allows, no more and no fewer.</summary>
    public virtual void RestoreOfuda(QorBattleController2 bc, int skilllv) => SetCount(bc, MaxCount(skilllv));

    /// <summary>So many more, up to what the skill level allows.</summary>
    public virtual void RestoreOfuda(QorBattleController2 bc, int num, int skilllv)
    {
        var before = Count(bc);
        SetCount(bc, Math.Min(before + num, MaxCount(skilllv)));
        if (Count(bc) > before)
            bc.GoDirectSkill(ofudaRestoreSkillName, false, false);
    }

    public void AddOfuda(QorBattleController2 bc) => bc.SetSkillBuff(Talisman, QorBuff2.RestTurnTypes.Default, 1, 0, 1, buffIdleSkillName, buffInvalidSkillName,
        buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, "", 0, AttributeType.None, NewAttributeType.None);

    /// <summary>One is torn.</summary>
    public virtual void RemoveOfuda(QorBattleController2 bc) => bc.DamageSkillBuff(Talisman);

    /// <summary>One model for each of them.</summary>
    public void adjustOfudaObjectCount(QorBattleController2 bc)
    {
        var count = Count(bc);
        if (ofudas.Count == count || ofudaPrefab == null || ofudaRotationTransform == null)
            return;
        while (ofudas.Count > count)
        {
            Objects.Destroy(ofudas[0]);
            ofudas.RemoveAt(0);
        }
        while (ofudas.Count < count)
        {
            var ofuda = Objects.Instantiate(ofudaPrefab, ofudaRotationTransform);
            ofuda.Transform.LocalScale = Vector3.One;
            ofuda.Transform.LocalEuler = new(made++ * NextTurn % 360, 0, 0);
            ofudas.Add(ofuda);
        }
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / count);
            ofudas[i].Transform.LocalPosition = new(0, cos * ofudaLength, sin * ofudaLength);
        }
    }

    public void DispOfuda(bool sw) => ofudaCenterTransform.Alive()?.Object.SetActive(sw);

    /// <summary>The ring fades with the unit, at once.</summary>
    public void SetColor(Color col) => DispOfuda(col.A >= FaintestRing);

    protected int Count(QorBattleController2 bc) => bc.GetBuff(Talisman)?.repeatCount ?? 0;

    int MaxCount(int skilllv) => ofudaCounts.ElementAtOrDefault(skilllv - 1);

    void SetCount(QorBattleController2 bc, int count)
    {
        // Counted here and not on the unit, which may refuse the effect.
        for (var left = count - Count(bc); left > 0; left--)
            AddOfuda(bc);
        for (var over = Count(bc) - count; over > 0; over--)
            RemoveOfuda(bc);
    }
}
