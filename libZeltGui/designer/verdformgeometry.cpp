/*
 * Saves the geometry of a widget, the state of its splitter and, for a plain QMainWindow, the
 * state of its toolbars and docks, and restores them from the settings. keep() restores at once
 * and connects save() to the finished signal, so both OK and Cancel save. Both directions build
 * their names with key(), so changing it loses the stored values.
 */
#include "verdformgeometry.h"
#include "shell/vcsettings.h"
#include <QComboBox>
#include <QCoreApplication>
#include <QDialog>
#include <QLayout>
#include <QMainWindow>
#include <QSplitter>

VERDFormGeometry::VERDFormGeometry(QWidget *widget, QSplitter *splitter, QString const &key)
    : QObject(widget), m_widget(widget), m_splitter(splitter), m_key(key.isEmpty() ? widget->objectName() : key)
{
}

// Makes the combo boxes of a form compute their size again. A splitter has already asked for it, when they had no entries,
// and they keep this as their minimum width.
static void measureLists(QWidget *form)
{
    QEvent again(QEvent::StyleChange);
    for (QComboBox *list : form->findChildren<QComboBox *>())
        QCoreApplication::sendEvent(list, &again);
}

VERDFormGeometry *VERDFormGeometry::keep(QDialog *dialog, QSplitter *splitter, QString const &key)
{
    // Must precede restore(), which distributes the width of the splitter using these minimum
    // widths.
    measureLists(dialog);
    auto *geometry = new VERDFormGeometry(dialog, splitter, key);
    connect(dialog, &QDialog::finished, geometry, &VERDFormGeometry::save);
    geometry->restore();
    return geometry;
}

QString VERDFormGeometry::key(QString const &prefix) const
{
    // Example: with m_key "Form", an empty prefix gives "geometry/Form" and "splitter/" gives
    // "geometry/splitter/Form".
    return QStringLiteral("geometry/%1%2").arg(prefix, m_key);
}

bool VERDFormGeometry::isMainWindow() const
{
    return m_widget->metaObject() == &QMainWindow::staticMetaObject;
}

void VERDFormGeometry::fixLayouts()
{
    for (QLayout *layout : m_widget->findChildren<QLayout *>())
        layout->setSpacing(6);
}

void VERDFormGeometry::save()
{
    VCSettings settings;
    settings.setValue(key({}), m_widget->saveGeometry());
    if (m_splitter)
        settings.setValue(key("splitter/"), m_splitter->saveState());
    if (isMainWindow())
        settings.setValue(key("state/"), static_cast<QMainWindow *>(m_widget)->saveState());
}

void VERDFormGeometry::restore()
{
    const VCSettings settings;
    RestauraGeometria(m_widget, settings.value(key({})).toByteArray());
    // Without a stored state the array is empty and restoreState() returns false, so the first
    // start uses these sizes.
    if (m_splitter && !m_splitter->restoreState(settings.value(key("splitter/")).toByteArray()))
        m_splitter->setSizes({150, 400});
    if (isMainWindow())
        static_cast<QMainWindow *>(m_widget)->restoreState(settings.value(key("state/")).toByteArray());
}
