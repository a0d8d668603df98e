/*
 * Asks for a line of search text, worded for whole words or for parts of words, and refuses to
 * close with Aceptar while the line is empty.
 */
#include "vcbusquedapalabrasdlg.h"
#include "model/vcmapobjeto.h"
#include <QDialogButtonBox>
#include <QIcon>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QVBoxLayout>

VCBusquedaPalabrasDlg::VCBusquedaPalabrasDlg(QWidget *pParent, int nTipo)
    : QDialog(pParent)
    , m_pPalabras(new QLineEdit)
{
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Busqueda, szIcono, 0);
    setWindowIcon(QIcon(szIcono));
    auto *pRotulo = new QLabel;
    // Any other nTipo leaves the title and the label without text.
    if (nTipo == ePalabras) {
        setWindowTitle(tr("Búsqueda por palabras"));
        pRotulo->setText(tr("Palabras a buscar:"));
    } else if (nTipo == eTrozos) {
        setWindowTitle(tr("Búsqueda por trozos de palabras"));
        pRotulo->setText(tr("Trozos de palabras a buscar:"));
    }
    auto *pBotones = new QDialogButtonBox;
    pBotones->addButton(tr("Aceptar"), QDialogButtonBox::AcceptRole);
    pBotones->addButton(tr("Cancelar"), QDialogButtonBox::RejectRole);
    // Goes to this class's accept, so the check for an empty text runs before the dialog can
    // close.
    connect(pBotones, &QDialogButtonBox::accepted, this, &VCBusquedaPalabrasDlg::accept);
    connect(pBotones, &QDialogButtonBox::rejected, this, &QDialog::reject);
    // The widgets were created without a parent; adding them to this layout makes the dialog their
    // owner.
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pRotulo);
    pLayout->addWidget(m_pPalabras);
    pLayout->addSpacing(6);
    pLayout->addStretch();
    pLayout->addWidget(pBotones);
    // Half as wide again as the layout asks for: a hint of 200 gives 300.
    resize(sizeHint().width() * 3 / 2, sizeHint().height());
}

QString VCBusquedaPalabrasDlg::GetPalabras() const { return m_pPalabras->text(); }

void VCBusquedaPalabrasDlg::accept()
{
    if (GetPalabras().isEmpty())
        QMessageBox::information(this, windowTitle(), tr("No hay ninguna palabra"));
    else
        QDialog::accept();
}
