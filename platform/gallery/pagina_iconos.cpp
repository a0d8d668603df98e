/*
 * Lists the PNG pictures in the application's resources as a grid of small icons, each with its
 * file name as tooltip.
 */
#include "galeria.h"
#include <QDir>
#include <QListWidget>

static QWidget *CreaPaginaIconos()
{
    auto *pLista = new QListWidget;
    pLista->setViewMode(QListView::IconMode);
    pLista->setResizeMode(QListView::Adjust);
    pLista->setUniformItemSizes(true);
    pLista->setGridSize(QSize(26, 26));
    pLista->setIconSize(QSize(16, 16));
    const QStringList aFicheros = QDir(":/Resources").entryList({"*.png"}, QDir::Files, QDir::Name);
    for (QString const &szFichero : aFicheros) {
        // Names with '@' are high-resolution variants, which Qt picks by itself from the plain
        // name. Pictures ending in _m or _g are skipped too.
        if (szFichero.contains('@') || szFichero.endsWith("_m.png") || szFichero.endsWith("_g.png"))
            continue;
        auto *pItem = new QListWidgetItem(QIcon(":/Resources/" + szFichero), QString(), pLista);
        pItem->setToolTip(szFichero);
    }
    return pLista;
}

static const VCPaginaGaleria paginaIconos(2, QT_TRANSLATE_NOOP("Galeria", "Iconos"), CreaPaginaIconos);
