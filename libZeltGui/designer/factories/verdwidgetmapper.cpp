#include "verdwidgetmapper.h"
#include <QAbstractSpinBox>

void VERDWidgetMapper::mapWidgets(MapDirection direction)
{
    if (!m_widget || !m_data)
        return;
    for (QWidget *child : m_widget->findChildren<QWidget *>())
        mapping(direction, child, child->objectName());
}

void VERDWidgetMapper::mapping(MapDirection direction, QWidget *widget, QString const &key)
{
    static const QHash<QByteArray, char const *> propertyByClass = {
        {"QLineEdit", "text"},         {"QComboBox", "currentIndex"}, {"QSpinBox", "value"},           {"QDoubleSpinBox", "value"},
        {"QDateTimeEdit", "dateTime"}, {"QDateEdit", "date"},         {"QPlainTextEdit", "plainText"}, {"QTextEdit", "html"},
        {"QCheckBox", "checked"},      {"QRadioButton", "checked"},   {"QSlider", "value"},            {"QDial", "value"},
    };
    char const *name = propertyByClass.value(widget->metaObject()->className());
    if (!name || qobject_cast<QAbstractSpinBox *>(widget->parent()))
        return;
    const QVariant shown = widget->property(name);
    if (direction == ToData) {
        m_data->insert(key, shown);
        return;
    }
    QVariant value = m_data->value(key);
    widget->setProperty(name, value.convert(shown.userType()) ? value : QVariant(shown.type()));
}
