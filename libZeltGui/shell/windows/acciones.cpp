/*
 * Small helpers that give actions and buttons their shortcuts, tips and icons.
 */
#include "acciones.h"
#include <QAction>
#include <QPrintPreviewDialog>
#include <QRegularExpression>
#include <QShortcut>
#include <QToolButton>

QString SinLetraAlt(QString szTexto)
{
    // The bracket must directly follow a character that is not a space, so "Plan (B)" keeps its
    // letter.
    static const QRegularExpression letra(QStringLiteral("(?<=\\S)\\(&?[A-Z]\\)"));
    return szTexto.remove(letra);
}

void SetShortcutToAction(QAction *pAction, QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip)
{
    pAction->setShortcut(teclas);
    pAction->setShortcutContext(contexto);
    if (bToolTip)
        pAction->setToolTip(QStringLiteral("%1 (%2)").arg(SinLetraAlt(pAction->iconText()),
                                                          teclas.toString(QKeySequence::NativeText)));
}

void AbreMenuConTecla(QToolButton *pBoton)
{
    // WidgetShortcut limits the keys to the button that has the focus, so several buttons can
    // share them. As a child of the button, the shortcut is deleted with it.
    auto *pTecla = new QShortcut(Qt::ALT + Qt::Key_Down, pBoton, nullptr, nullptr, Qt::WidgetShortcut);
    QObject::connect(pTecla, &QShortcut::activated, pBoton, &QToolButton::showMenu);
}

void setupActionIconQtPrintPreview(QAction *pAction, QLatin1String const &szNombre)
{
    QPrintPreviewDialog::staticMetaObject.className();       // loads the library that contains these icons
    // This arg() fills %1 and leaves %2 for the size: "zoom-in" gives zoom-in-24.png and
    // zoom-in-32.png.
    const QString szPatron = QStringLiteral(":/qt-project.org/dialogs/qprintpreviewdialog/images/%1-%2.png").arg(szNombre);
    QIcon icono;
    for (int nLado : {24, 32})
        icono.addFile(szPatron.arg(nLado), QSize(nLado, nLado));
    pAction->setIcon(icono);
}
