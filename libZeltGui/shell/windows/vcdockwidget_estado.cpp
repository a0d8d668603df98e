#include "vcdockwidget.h"
#include "flujo.h"
#include <QDebug>
#include <QMainWindow>
#include <QTabBar>
#include <QToolBar>

// Stored state of a window's docks: qint16 magic, qint32 stream version, qint8 format version, QStringList of their names,
// one qint8 each (1: hides automatically). Stored beside Qt's own window state.
namespace {
constexpr qint16 nMagic = 3340;
constexpr qint8 nVersionRegistro = 1;
constexpr qint32 nVersionMinima = 7;
}

void VCDockWidget::SaveState(QDataStream &flujo) const
{
    flujo << qint8(m_bAutoOcultable);
}

void VCDockWidget::RestoreState(QDataStream &flujo)
{
    qint8 nAutoOcultable = 0;
    flujo >> nAutoOcultable;
    SetAutoOcultable(nAutoOcultable != 0, false);
}

bool VCDockWidget::TieneDocks(QMainWindow const *pVentana)
{
    return pVentana->findChild<VCDockWidget *>() != nullptr;
}

QByteArray VCDockWidget::SaveMainWindowState(QMainWindow const *pVentana)
{
    QStringList aNombres;
    const auto anota = [&aNombres](VCDockWidget const *pDock) {
        if (pDock && !pDock->objectName().isEmpty() && !aNombres.contains(pDock->objectName()))
            aNombres.append(pDock->objectName());
    };
    for (int nLado = 0; nLado < eLados; nLado++) {           // tabs first: the user may have moved them
        QToolBar const *pToolbar = GetToolbarMain(pVentana, nLado);
        QTabBar const *pTabBar = pToolbar ? pToolbar->findChild<QTabBar *>() : nullptr;
        for (int i = 0; pTabBar && i < pTabBar->count(); i++)
            anota(pTabBar->tabData(i).value<VCDockWidget *>());
    }
    const auto aDocks = pVentana->findChildren<VCDockWidget *>();
    for (VCDockWidget const *pDock : aDocks)
        anota(pDock);

    QByteArray datos;
    VCFlujo flujo(&datos, QIODevice::WriteOnly);
    flujo << nMagic << qint32(flujo.version()) << nVersionRegistro << aNombres;
    for (QString const &szNombre : qAsConst(aNombres))
        pVentana->findChild<VCDockWidget *>(szNombre)->SaveState(flujo);
    return datos;
}

void VCDockWidget::RestoreMainWindowState(QMainWindow *pVentana, QByteArray const &datos)
{
    VCFlujo flujo(datos);
    qint16 nMagicLeido = 0;
    qint32 nVersionFlujo = 0;
    qint8 nVersion = 0;
    flujo >> nMagicLeido >> nVersionFlujo;
    if (nMagicLeido != nMagic || nVersionFlujo < nVersionMinima || !VCFlujo::FijaVersion(flujo, nVersionFlujo))
        return;
    flujo >> nVersion;
    if (nVersion != nVersionRegistro)
        return;
    QStringList aNombres;
    LeeLista(flujo, aNombres);
    for (QString const &szNombre : qAsConst(aNombres)) {
        VCDockWidget *pDock = szNombre.isEmpty() ? nullptr : pVentana->findChild<VCDockWidget *>(szNombre);
        if (pDock) {
            pDock->RestoreState(flujo);
            continue;
        }
        qint8 nSinDock = 0;
        flujo >> nSinDock;
        qDebug().noquote() << QStringLiteral("Dock '%1' no encontrado").arg(szNombre);
    }
}
