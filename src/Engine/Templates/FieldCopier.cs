using System.Linq.Expressions;

namespace Vantoria.Engine;

/// <summary>
/// Writes a method that copies the stored fields of one type. Battles copy effects and skills all the time, and reflection would box each of
/// their numbers.
/// </summary>
static class FieldCopier
{
    public static Action<object, object, CopyMap> Make(Type type, StoredType fields)
    {
        var (from, to, map) = (Expression.Parameter(typeof(object)), Expression.Parameter(typeof(object)), Expression.Parameter(typeof(CopyMap)));
        List<Expression> steps = [];
        Add(steps, Typed(from, type), Typed(to, type), map, fields);
        return Expression.Lambda<Action<object, object, CopyMap>>(Expression.Block(typeof(void), steps), from, to, map).Compile();
    }

    // A structure is changed where it lies in its box.
    static Expression Typed(Expression value, Type type) => type.IsValueType ? Expression.Unbox(value, type) : Expression.Convert(value, type);

    static void Add(List<Expression> steps, Expression from, Expression to, Expression map, StoredType fields)
    {
        foreach (var field in fields.Fields)
        {
            var type = field.Info.FieldType;
            Expression source = Expression.Field(from, field.Info), target = Expression.Field(to, field.Info);
            if (type.IsValueType && field.Form.IsPlain)
                steps.Add(Expression.Assign(target, source));
            else if (type.IsValueType)
                Add(steps, source, target, map, StoredType.Of(type));
            else
                steps.Add(Expression.Assign(target,
                    Expression.Convert(Expression.Call(Expression.Constant(field), nameof(StoredField.CopyOf), null, source, target, map), type)));
        }
    }
}
