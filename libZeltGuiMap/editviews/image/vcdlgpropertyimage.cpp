/*
 * Lets the user edit the size and format of a picture through a property tree. The constructor
 * fills the tree from a model, and the values entered stay in that model. IsModified() compares
 * them with the picture, and AplicaPropiedades() writes them to it.
 */
#include "vcdlgpropertyimage.h"
#include "shell/widgets/vclabeltexticon.h"
#include "vcpropertyimagemodel.h"
#include <QVBoxLayout>

VCDlgPropertyImage::VCDlgPropertyImage(VCImagen *pImagen, QWidget *pParent, bool bSoloLectura)
    : VCDialog(tr("Propiedades"), pParent), m_pImagen(pImagen), m_pModel(new VCPropertyImageModel(pImagen, this))
{
    auto *pResumen = new VCLabelTextIcon;
    if (!pImagen->isNull())
        pResumen->setIcono(QPixmap::fromImage(pImagen->GetImage().scaled(64, 64, Qt::KeepAspectRatio)));
    pResumen->setTexto(tr("Resolución: %1 x %2\nNúmero de colores: %3")
                           .arg(pImagen->width()).arg(pImagen->height()).arg(VCPropertyImageModel::GetNumeroColores(*pImagen)));
    auto *pHoja = new VCPropertyTreeView;
    m_pModel->SetEditable(!bSoloLectura);
    pHoja->setItemDelegate(new VCPropertyImageDelegate(pHoja));
    pHoja->setModel(m_pModel);
    pHoja->setIndentation(0);
    pHoja->setColumnWidth(VCPropertyModel::eDescripcion, 130);
    pHoja->setVerticalScrollBarPolicy(Qt::ScrollBarAsNeeded);
    pHoja->setMinimumWidth(420);

    auto *pLayout = new QVBoxLayout;
    pLayout->setContentsMargins(9, 9, 9, 0);
    pLayout->setSpacing(9);
    pLayout->addWidget(pResumen);
    pLayout->addWidget(pHoja);
    AseguraMainLayout();
    m_pMainLayout->addLayout(pLayout);
    m_pMainLayout->setSizeConstraint(QLayout::SetFixedSize);
    AddBotonesAceptarCancelar();
}

bool VCDlgPropertyImage::IsModified() const
{
    // Compares values, so an entry that was changed and then put back counts as unmodified.
    return QSize(m_pModel->m_nAncho, m_pModel->m_nAlto) != m_pImagen->GetImage().size() || m_pModel->m_eFormato != m_pImagen->getFormato();
}

void VCDlgPropertyImage::AplicaPropiedades()
{
    accept();
    const QSize size(m_pModel->m_nAncho, m_pModel->m_nAlto);
    if (m_pImagen->isNull()) {                           // the picture was cut: creates a new one
        m_pImagen->SetImage(QImage(size, QImage::Format_ARGB32));
        // A QImage created from a size has uninitialised pixels. In ARGB32 the value 0 is fully
        // transparent.
        m_pImagen->fill(0);
    } else if (size != m_pImagen->GetImage().size()) {
        // From 100 x 80 to 120 x 60, the picture gains 20 columns and loses 20 rows.
        m_pImagen->Recortar(0, 0, size.width(), size.height());
    }
    // Comes after the size, so a picture just created as ARGB32 also gets the format that was
    // entered.
    if (m_pModel->m_eFormato != m_pImagen->getFormato() && m_pModel->m_eFormato != VCImagen::SinFormato)
        m_pImagen->setFormato(m_pModel->m_eFormato);
}
