namespace Vantoria.Game.Battle.Units;

/// <summary>
/// One trait of a unit. It is a field of the unit's class, or of a component on the unit; the unit finds it there and tells it all steps, so that its
/// owner has nothing to forward. (Parts of a body that break are something else: units of their own.)
/// </summary>
public abstract class UnitPart
{
    /// <summary>The unit; set before <see cref="CreationStep"/>.</summary>
    protected QorBattleController2 Unit { get; private set; } = null!;

    /// <summary>Object that holds the part in a field: the unit or a component.</summary>
    protected object Owner { get; private set; } = null!;

    internal void Join(QorBattleController2 unit, object owner)
    {
        (Unit, Owner) = (unit, owner);
        CreationStep();
    }

    /// <summary>
    /// Paths of the assets that the trait needs: the skills in public fields called so, as hitSkillName, and what a trait adds; empty ones don't count.
    /// Also asked in templates, where there is no unit yet.
    /// </summary>
    internal virtual IEnumerable<string> AssetNames => QorAssetBundleCollection.SkillsInFields(this);

    /// <summary>Called before the creation step of the unit's own class.</summary>
    protected virtual void CreationStep() { }

    /// <summary>Called after the unit's own frame step, as are the late and the disable step.</summary>
    internal virtual void FrameStep() { }

    internal virtual void LateStep() { }

    internal virtual void DisableStep() { }

    /// <summary>The model of the unit is there.</summary>
    internal virtual void Loaded() { }

    internal virtual void ModeChanged(CharaMode oldMode) { }

    /// <summary>The unit stands still in the middle of a blow, or goes on.</summary>
    internal virtual void HitStop(bool on) { }

    /// <summary>A hit is on its way to the unit, which may still refuse it.</summary>
    internal virtual void HitBegins(in QorAddDamageData hit) { }

    /// <param name="answer">Result of the hit.</param>
    /// <param name="isPercent">The hit takes a share of the hit points.</param>
    internal virtual void HitEnds(QorDamageData answer, in QorAddDamageData hit, bool isPercent) { }

    /// <summary>Skill with which the unit shows that it was hit; null for the usual one.</summary>
    internal virtual string? DamageSkill => null;

    /// <summary>Damage is about to be reflected to the assailant; the trait may change it.</summary>
    /// <returns>False: nothing is reflected.</returns>
    internal virtual bool Reflects(ref QorBattleController2? assailant, ref float damage) => true;

    internal virtual void SetDisplay(bool on) { }

    internal virtual void SetAlphaAnimation(float alpha, float time, bool no2) { }

    /// <summary>Called when one of the unit's bullets has appeared.</summary>
    internal virtual void BulletAppears(int id) { }

    /// <summary>The unit needs nobody's help when it is felled, and leaves no heart on the stage.</summary>
    internal virtual bool GetsUpItself => false;

    /// <summary>The next turn waits.</summary>
    internal virtual bool HoldsTurn => false;

    /// <summary>Called in each mode of the unit.</summary>
    internal virtual void TurnEnds() { }

    /// <summary>The unit stands again.</summary>
    internal virtual void Revived() { }

    /// <returns>True when the trait has made the unit larger and stronger in its own way.</returns>
    internal virtual bool SweetsBegin(PowerUpType type, bool instant) => false;

    /// <summary>The effect of sweets on the unit is over.</summary>
    internal virtual void SweetsEnd() { }

    internal virtual void NextWave() { }

    /// <param name="isStronger">The unit has got sweets for it.</param>
    internal virtual void BattleContinues(bool isStronger) { }

    /// <summary>The battle ends or is repeated, or a skill preview starts again: resets all state.</summary>
    internal virtual void BeginAgain() { }

    /// <summary>Writes into the snapshot of the battle.</summary>
    /// <param name="key">Begins the names of all values of the unit.</param>
    internal virtual void Resume(string key) => LastingFields.Store(this, key);

    internal virtual void Recovery(string key) => LastingFields.TakeBack(this, key);

    /// <summary>Last of all, with everything else restored.</summary>
    internal virtual void LateRecovery(string key) => LastingFields.TakeBack(this, key, isLate: true);
}
