/*
 * Shows the svg data of an object, and reads them from or writes them to files. An import checks
 * the file before it touches the object, then creates the undo step, stores the data, reloads this
 * view and sends the notice. Read-only mode disables the import but not the export.
 */
#include "vcmapsvgeditview.h"
#include "catalogue/graphics/svg.h"
#include "editviews/base/barravista.h"
#include "editviews/base/vcundocommandmo.h"
#include "ficheros.h"
#include "lecturadibujo.h"
#include <QFileDialog>
#include <QGridLayout>
#include <QMessageBox>
#include <QSvgRenderer>
#include <QSvgWidget>

VCMapSvgEditView::VCMapSvgEditView(VCMapObjeto *pSvg, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pSvg, pParent, flags)
    , m_pImagen(new QSvgWidget(this))
{
    QToolBar *pBarra = CreaBarraDeVista(this, tr("Svg"), "TbarSvgEdit");
    m_pActionImportar = AddAccionDeVista(pBarra, VCGestorRecursos::tg_abrir, tr("Importar imagen svg"), {}, [this] { onAbrirArchivo(); });
    AddAccionDeVista(pBarra, VCGestorRecursos::tg_guardar, tr("Exportar imagen svg"), {}, [this] { onExportarArchivo(); });
    setCentralWidget(new QWidget);
    auto *pCentro = new QGridLayout(centralWidget());
    pCentro->addWidget(m_pImagen, 0, 0, Qt::AlignCenter);
    m_pImagen->setSizePolicy(QSizePolicy::Maximum, QSizePolicy::Maximum);
    setFocusPolicy(Qt::StrongFocus);
    Reset();
}

void VCMapSvgEditView::Reset()
{
    m_pImagen->load(m_pMapObjeto ? GetImagenSvg(m_pMapObjeto) : QByteArray());
    // The renderer keeps this mode in the loaded document, so it must be set again after each
    // load.
    m_pImagen->renderer()->setAspectRatioMode(Qt::KeepAspectRatio);
    // The size hint depends on the image, so the layout has to ask for it again.
    m_pImagen->updateGeometry();
}

void VCMapSvgEditView::SetSoloLectura(bool bSoloLectura)
{
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    m_pActionImportar->setEnabled(!bSoloLectura);
}

void VCMapSvgEditView::onAbrirArchivo()
{
    m_szLastPath = QFileDialog::getOpenFileName(this, tr("Importar imagen svg"), m_szLastPath, tr("Imágenes SVG (*.svg)"));
    // Editability is checked after the dialog, as its event loop lets other things happen while it
    // is open.
    if (m_szLastPath.isEmpty() || !EsEditable())
        return;
    QFile fichero(m_szLastPath);
    const QByteArray baImagen = fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
    // Covers a failed open as well as a failed read. An empty file gives no error here, but the
    // renderer refuses it below.
    const bool bLeido = fichero.error() == QFile::NoError;
    // The expanded form serves for this check; the object gets the bytes as they were read.
    if (!bLeido || !QSvgRenderer(ExpandeSvg(baImagen)).isValid()) {
        QMessageBox::warning(this, tr("Importar imagen svg"),
            tr("No se ha podido leer %1: %2").arg(m_szLastPath, bLeido ? tr("no es una imagen svg") : fichero.errorString()));
        return;
    }
    // Needs a name: a temporary would be destroyed at once, but this one lives until the change
    // and the notice are done.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, m_pActionImportar));
    SetImagenSvg(m_pMapObjeto, baImagen);
    Reset();
    NotificaModificado(this, m_pMapObjeto, FilaSvg::Svg, VCMapObjeto::NingunaComun);
}

void VCMapSvgEditView::onExportarArchivo()
{
    // Fetched before the dialog opens, so the file gets the image as it was when the export began.
    const QByteArray baImagen = GetImagenSvg(m_pMapObjeto);
    const QString szSenda = QFileDialog::getSaveFileName(this, tr("Exportar imagen svg"), m_szLastPath, tr("Imágenes SVG (*.svg)"));
    if (QString szError; !szSenda.isEmpty() && !EscribeFichero(szSenda, baImagen, &szError))
        QMessageBox::warning(this, tr("Exportar imagen svg"), tr("No se ha podido escribir %1: %2").arg(szSenda, szError));
}
