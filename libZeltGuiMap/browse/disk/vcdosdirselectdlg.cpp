#include "vcdosdirselectdlg.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include "vcdosdirmodel.h"
#include <QBoxLayout>
#include <QHeaderView>
#include <QInputDialog>
#include <QPushButton>

VCDosDirSelectDlg::VCDosDirSelectDlg(bool bCrearDirectorio, QWidget *pParent)
    : QDialog(pParent), m_pModel(new VCDosDirModel(this)), m_pTreeView(new VCTreeView)
{
    setWindowTitle(tr("Carpetas del servidor"));
    m_pTreeView->setModel(m_pModel);
    auto *pBotones = new QHBoxLayout;
    pBotones->setContentsMargins(8, 8, 8, 8);
    pBotones->addStretch(1);
    if (bCrearDirectorio) {
        auto *pCrear = new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_carpeta), tr("Crear directorio"));
        connect(pCrear, &QPushButton::clicked, this, &VCDosDirSelectDlg::createDir);
        pBotones->addWidget(pCrear);
        pBotones->addSpacing(8);
    }
    auto *pAceptar = new QPushButton(tr("Aceptar"));
    auto *pCancelar = new QPushButton(tr("Cancelar"));
    connect(pAceptar, &QPushButton::clicked, this, &QDialog::accept);
    connect(pCancelar, &QPushButton::clicked, this, &QDialog::reject);
    pBotones->addWidget(pAceptar);
    pBotones->addWidget(pCancelar);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(m_pTreeView);
    pLayout->addLayout(pBotones);
    pAceptar->setDefault(true);
    resize(sizeHint().width() * 5 / 4, sizeHint().height() * 4 / 3);
}

void VCDosDirSelectDlg::SetInfo(QString const &szServidor, QString const &szEnganche, unsigned int nTipos, QDir::Filters filtros)
{
    m_pModel->SetInfo(szServidor, szEnganche, static_cast<unsigned char>(nTipos), filtros, QDir::Name);
    m_pTreeView->header()->setStretchLastSection(false);
    m_pTreeView->header()->setSectionResizeMode(0, QHeaderView::Stretch);
    if (m_pModel->columnCount() == 1)
        return;
    constexpr int nAnchoTamano = 70, nAnchoFecha = 112;
    m_pTreeView->setColumnWidth(1, nAnchoTamano);
    m_pTreeView->setColumnWidth(2, std::max(nAnchoFecha, m_pTreeView->header()->sectionSizeHint(2)));
    resize(width() + nAnchoTamano + nAnchoFecha, height());
}

void VCDosDirSelectDlg::accept()
{
    const QModelIndex actual = m_pTreeView->currentIndex();
    m_pModel->GetPath(actual, m_szPath);
    m_bFichero = m_pModel->EsFichero(actual);
    m_pModel->GetFicherosHijos(actual, m_aszFicheros);
    QDialog::accept();
}

void VCDosDirSelectDlg::CreaDirectorio(VCTreeView *pArbol)
{
    auto *pModel = static_cast<VCDosDirModel *>(pArbol->model());
    const QModelIndex actual = pArbol->currentIndex().siblingAtColumn(0);
    const QModelIndex padre = pModel->EsFichero(actual) ? actual.parent() : actual;
    QString szPath;
    if (!pModel->GetPath(padre, szPath))
        return;
    bool bAceptado = false;
    const QString szNombre = QInputDialog::getText(pArbol->window(), tr("Nuevo directorio"),
                                                   tr("Escriba el nombre del directorio que desea crear en '%1'").arg(szPath),
                                                   QLineEdit::Normal, tr("Nueva carpeta"), &bAceptado);
    if (!bAceptado || !pModel->AddDirectorio(padre, szNombre))
        return;
    pArbol->expand(padre);
    const QModelIndex nuevo = pModel->GetIndexDirectorioHijo(szNombre, padre);
    pArbol->setCurrentIndex(nuevo.isValid() ? nuevo : padre);
}
