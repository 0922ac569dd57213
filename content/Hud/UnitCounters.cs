/*
 * Fills the left-hand fields of a unit's bar with signs, some with a number and some without.
 * Count and Plain each make one switched-off object in the column and register it through Add, so
 * the order of the calls in Build is the order of priority. Build copies the list to the bar when
 * all are registered. The two signs for a broken attribute are made by Broken, hang on the bar
 * itself and take no place in that list.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>The column on the left of a unit's bar with its special values, from the bar upwards.</summary>
internal static class UnitCounters
{
    const float Sign = 22, Letters = 17;

    public static void Build(QorBattleHpAnimation bar)
    {
        var column = bar.Object.Child("Counters");
        bar.leftSideIconRoot = column.Transform;
        // Grows with each Count and Plain: life gets priority 0, field 1, and the first plain
        // sign, undead, 7. A call put in between raises the priority of all that follow.
        var all = new List<LeftSideObject>();

        // Lives and shields first: they decide whether a kick is worth it.
        (bar.revival, bar.spriteRevival) = Count("life");
        (bar.ATField, bar.spriteATField) = Count("field");
        (bar.newShield, _) = Count("defence_up");
        (bar.paladinShield, _) = Count("guard");
        (bar.guts, bar.spriteGuts) = Count("guts");
        (bar.softCount, _) = Count("soft");
        (bar.clashCount, _) = Count("clash", onSign: true);
        bar.undeadObject = Plain("undead");
        bar.reflectObject = Plain("reflect");
        bar.HitSkillOnlyObject = Plain("skill_only");
        bar.reduceCriticalObject = Plain("no_critical");
        bar.reducePercentDamageObject = Plain("no_percent");
        bar.changeStateObject = Plain("attack_up");
        // Plain puts the picture on the returned object itself, so it can be fetched from there.
        // With Count it is on a child instead.
        bar.changeStateSprite = bar.changeStateObject.Get<Sprite>();
        bar.sssAlienBuffIconObj = Plain("honey");
        bar.sssAlienBuffIconSprite = bar.sssAlienBuffIconObj.Get<Sprite>();
        bar.douwaUnitFeatureIconObject = Plain("tale");

        (bar.giantKilling, var giant) = Count("giant");
        bar.giantKillingIcon = giant.Object;
        // Shares the root, place and depth of the normal giant sign, so only one of the two should
        // be on. It isn't registered, as the root already holds their place in the column.
        bar.giantKillingWeakIcon = bar.giantKilling.root!.Piece("effect_small_giant", 0, 0, Sign, Sign, 4, "Weak").Object.Off();
        (bar.adversity, _) = Count("adversity");
        (bar.ohineri, _) = Count("coin");
        (bar.reinhardWeaponDurability, _) = Count("tool");
        (bar.macaroon, _) = Count("sweet");
        // Has to follow the Count above, which assigns a new counter.
        bar.macaroon.hiddenNumber = 100;
        (bar.maxpower, _) = Count("power");
        (bar.heroconnect, _) = Count("bond");
        (bar.indomitableSpirit, _) = Count("spirit");
        // A copy, so a sign registered after this would be missing from the bar.
        bar.leftSideIconObjects = [.. all];

        // At -10, over the attribute sign; both broken signs share this spot.
        bar.attributeBreak = Broken("AttributeBreak", -10);
        bar.newAttributeBreak = Broken("NewAttributeBreak", -10);

        // The number stands on the far side of the sign. One that begins with three digits would reach to the next unit's bar there.
        (HpCounter Counter, Sprite Sign) Count(string sign, bool onSign = false)
        {
            var o = column.Child(sign).Off();
            var picture = o.Piece("effect_" + sign, 0, 0, Sign, Sign, 4, "Sign");
            // Beside the sign, the right end of the number is at -22 / 2 - 3 = -14, and more
            // digits extend it to the left.
            var number = onSign ? o.Number("Count", 0, -6, 14, Pivot.Center, Ink.Bright) : o.Number("Count", -Sign / 2 - 3, 0, Letters, Pivot.Right, Ink.Bright);
            number.label!.Depth = 5;
            Add(o);
            return (new() { root = o, number = number }, picture);
        }

        SceneObject Plain(string sign)
        {
            var o = column.Piece("effect_" + sign, 0, 0, Sign, Sign, 4).Object.Off();
            Add(o);
            return o;
        }

        // The count is read before the entry is added, so priorities start at 0 and have no gaps.
        void Add(SceneObject o) => all.Add(new() { priority = all.Count, rootObject = o });

        // Over the attribute, with the turns for which it is broken.
        QorBattleHpAnimation.AttributeBreakSign Broken(string name, float x)
        {
            var o = bar.Object.Child(name).At(x, 0).Off();
            var crack = o.Piece("effect_broken", 0, 0, 24, 24, 5, "Sign");
            var turns = o.Text("Turns", "", 8, -8, 15, Ink.White);
            // Text gives a label depth 3, which would put the turns behind the crack at 5.
            turns.Depth = 6;
            return new()
            {
                root = o, sprite = crack, count = turns,
                pop = o.Grows(new(1.8f, 1.8f, 1), Vector3.One, 0.25f),
            };
        }
    }
}
