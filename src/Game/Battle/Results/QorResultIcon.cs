namespace Vantoria.Game.Battle.Results;

/// <summary>A ball of experience; also the star that carries a gain to the player's strength.</summary>
public class QorResultIcon : StackedIcon
{
    public Label? label;

    internal int addExp;

    int num;

    /// <summary>Goal of a flight; each has its own trail.</summary>
    public enum EFFECT_TYPE
    {
        BAR_TO_EXP = 0,
        BAR_TO_BANK = 1,
        BANK_TO_EXR = 2,
    }

    public int Num => num;

    public int AddExp => addExp;

    public void initialize(int num, int addExp, int rate = 1)
    {
        (this.num, this.addExp) = (num, addExp);
        label.Alive()?.Text = num.ToString();
        ShowRate(rate);
    }

    public void SetNum(int n) => num = addExp = n;

    public void getAction2(Transform? target, SceneObject notifyObject, string notifyFunction, int effectType) =>
        Fly(movePrefab, Transform.Position, target.Alive()?.Position ?? Transform.Position, notifyObject, notifyFunction, addExp, effectType);
}
