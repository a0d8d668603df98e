#include "galeria.h"
#include <QDir>
#include <QFileDialog>
#include <QMessageBox>
#include <QVBoxLayout>

// Qt's own dialogs, with its translations and the pictures of our icon theme.
static QWidget *CreaPaginaDialogosQt()
{
    auto *pPagina = new QWidget;
    auto *pLayout = new QVBoxLayout(pPagina);
    auto *pFila = new QHBoxLayout;
    for (auto icono : {QMessageBox::Question, QMessageBox::Warning}) {
        auto *pMensaje = new QMessageBox(icono, QString(), Texto("¿Guardar los cambios de CLIENTES?"), QMessageBox::Save | QMessageBox::Cancel);
        pMensaje->setWindowFlags(Qt::Widget);
        pFila->addWidget(pMensaje);
    }
    pLayout->addLayout(pFila);
    auto *pFicheros = new QFileDialog(nullptr, QString(), QDir::rootPath());
    pFicheros->setOptions(QFileDialog::DontUseNativeDialog | QFileDialog::ReadOnly);    // what it lists is the real disk
    pFicheros->setWindowFlags(Qt::Widget);
    pLayout->addWidget(pFicheros, 1);
    return pPagina;
}

static const VCPaginaGaleria paginaDialogosqt(13, QT_TRANSLATE_NOOP("Galeria", "Diálogos de Qt"), CreaPaginaDialogosQt);
