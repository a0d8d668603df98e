#include "verdimagepropdialog.h"
#include "designer/verdformgeometry.h"
#include "lecturadibujo.h"
#include "report/files/veradizohttpclient.h"
#include "report/files/veradizoutils.h"
#include "report/items/veradizoimageitem.h"
#include <QPainter>
#include <QPushButton>
#include <QSvgRenderer>

static constexpr QSize imagePreviewSize(160, 160);

VERDImagePropDialog::VERDImagePropDialog(VERadizoItem *item, VERDDocument *document)
    : VERDItemDialog(item, document), m_image(imageData().pixmap), m_svg(imageData().svgData), m_client(new VERadizoHttpClient(this))
{
    setupUi(this);
    isPanel->loadItem(item, document);
    isPanel->setSourceTypeEnabled(VERadizoItem::Internal, false);
    if (isPanel->sourceType() == VERadizoItem::Static)
        m_shownSource = isPanel->sourceText();
    bindOptions();
    printWhenPanel->setOptions(item, document);
    updatePreview();
    updateEnabled(imageData().scaling);
    connect(isPanel->buttonSelect(), &QPushButton::clicked, this, &VERDImagePropDialog::selectFile);
    connect(isPanel->buttonPreview(), &QPushButton::clicked, this, &VERDImagePropDialog::imageChanged);
    connect(m_client, &VERadizoHttpClient::finished, this, &VERDImagePropDialog::httpFinished);
    VERDFormGeometry::keep(this);
}

VERadizoImageData &VERDImagePropDialog::imageData() const
{
    return *static_cast<VERadizoImageItem *>(m_item)->imageData();
}

void VERDImagePropDialog::bindOptions()
{
    using Utils = VERadizoUtils;
    VERadizoImageData &d = imageData();
    m_binding.bind(comboFormat, d.format);
    bindPins(nullptr, cbPinToRight);
    m_binding.bind(comboHAlign, Utils::horizontalAlignmentToIndex(d.alignment), [&d](int index) {
        d.alignment = Utils::indexToHorizontalAlignment(index) | (d.alignment & Qt::AlignVertical_Mask);
    });
    m_binding.bind(comboVAlign, Utils::verticalAlignmentToIndex(d.alignment), [&d](int index) {
        d.alignment = Utils::indexToVerticalAlignment(index) | (d.alignment & Qt::AlignHorizontal_Mask);
    });
    m_binding.bind(wHtmlWidth, QString::fromLatin1(d.htmlWidth), [&d](QString const &text) { d.htmlWidth = text.toLatin1(); });
    m_binding.bind(wHtmlHeight, QString::fromLatin1(d.htmlHeight), [&d](QString const &text) { d.htmlHeight = text.toLatin1(); });

    const auto bindAspect = [this, &d](QRadioButton *button, Qt::AspectRatioMode mode) {
        m_binding.bind(button, d.aspectRatioMode == mode, [this, mode](bool chosen) {
            if (chosen)
                static_cast<VERadizoImageItem *>(m_item)->setAspectRatioMode(mode);
        });
    };
    bindAspect(rbIgnoreAspect, Qt::IgnoreAspectRatio);
    bindAspect(rbKeepAspect, Qt::KeepAspectRatio);
    bindAspect(rbExpandAspect, Qt::KeepAspectRatioByExpanding);
    rbFastTran->setChecked(d.transformMode == Qt::FastTransformation);
    m_binding.bind(rbSmoothTran, d.transformMode == Qt::SmoothTransformation,
                   [&d](bool smooth) { d.transformMode = smooth ? Qt::SmoothTransformation : Qt::FastTransformation; });
}

void VERDImagePropDialog::updateEnabled(bool enabled)
{
    gbAspect->setEnabled(enabled);
    gbTrans->setEnabled(enabled);
}

bool VERDImagePropDialog::isSvg() const
{
    return comboFormat->currentIndex() == VERadizoImageData::Svg;
}

void VERDImagePropDialog::selectFile()
{
    const QString bitmaps = tr("Images (*.png *.jpg *.jpeg *.gif *.xpm *.bmp *.pbm *.ppm *.tiff *.svg)");
    if (isSvg() ? isPanel->chooseFile(tr("Select SVG file"), tr("SVG files (*.svg *.SVG)"))
                : isPanel->chooseFile(tr("Select image file"), bitmaps))
        imageChanged();
}

void VERDImagePropDialog::imageChanged()
{
    const QString source = isPanel->sourceText();
    if (source.isEmpty())
        return;
    if (isPanel->sourceType() == VERadizoItem::Url) {
        m_client->downloadContent(source);
        return;
    }
    readFile();
}

bool VERDImagePropDialog::readFile()
{
    m_shownSource = isPanel->sourceText();
    m_isFileRead = true;
    // Loads the file as a run does. But a bitmap that the report will store is always read from an
    // ordinary image file, never from one in Base64.
    VERadizoImageItem file(nullptr);
    VERadizoImageData &d = *file.imageData();
    d.sourceType = VERadizoItem::File;
    d.text = m_shownSource;
    if (isSvg() || isPanel->sourceType() != VERadizoItem::Static)
        d.format = VERadizoImageData::Format(comboFormat->currentIndex());
    file.load(nullptr);
    return takePicture(d.pixmap, d.svgData);
}

void VERDImagePropDialog::httpFinished()
{
    QPixmap picture;
    if (!isSvg())
        picture = QPixmap::fromImage(LeeDibujo(m_client->content()));
    takePicture(picture, ExpandeSvg(m_client->content()));
}

bool VERDImagePropDialog::takePicture(QPixmap const &picture, QByteArray const &svg)
{
    if (isSvg() ? !QSvgRenderer().load(svg) : picture.isNull()) {
        isPanel->tellUnreadable();
        return false;
    }
    if (isSvg())
        m_svg = svg;
    else
        m_image = picture;
    updatePreview();
    return true;
}

// For SVG, the preview is also the bitmap that the item stores beside the SVG data.
void VERDImagePropDialog::updatePreview()
{
    if (isSvg())
        m_image = renderedSvg();
    if (!m_image.isNull())
        lblPreview->setPixmap(m_image.scaled(imagePreviewSize, Qt::KeepAspectRatio, Qt::SmoothTransformation));
}

QPixmap VERDImagePropDialog::renderedSvg() const
{
    QPixmap square(imagePreviewSize);
    square.fill(palette().color(backgroundRole()));
    QSvgRenderer drawing;
    if (!m_svg.isEmpty() && drawing.load(m_svg)) {
        QPainter painter(&square);
        drawing.render(&painter, QRect(QPoint(), drawing.defaultSize().scaled(imagePreviewSize, Qt::KeepAspectRatio)));
    }
    return square;
}

// A picture that the report stores must be loaded first if the user has only typed its name.
void VERDImagePropDialog::accept()
{
    const QString source = isPanel->sourceText();
    if (isPanel->sourceType() != VERadizoItem::Static || source.isEmpty() || source == m_shownSource || readFile())
        VERDItemDialog::accept();
}

void VERDImagePropDialog::store()
{
    VERadizoImageData &d = imageData();
    if (isSvg() && m_svg.isEmpty() && !m_image.isNull() && isPanel->sourceType() == VERadizoItem::Static)
        comboFormat->setCurrentIndex(d.format);         // no SVG data loaded: keeps the format, and thus the bitmap
    isPanel->storeItem();
    if (d.sourceType == VERadizoItem::Static && m_isFileRead)
        m_item->setText({});
    m_binding.apply();
    printWhenPanel->getOptions(m_item);
    const bool byRecord = d.sourceType == VERadizoItem::DataSource || d.sourceType == VERadizoItem::FileFromDataSource;
    d.pixmap = byRecord ? QPixmap() : m_image;
    if (isSvg())
        d.svgData = m_svg;
}
