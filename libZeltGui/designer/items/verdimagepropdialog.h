#pragma once
#include "ui_verdimagepropdialog.h"
#include "verditemdialog.h"

class VERadizoHttpClient;
class VERadizoImageData;

class VERDImagePropDialog : public VERDItemDialog, private Ui::VERDImagePropDialogUI
{
    Q_OBJECT
public:
    VERDImagePropDialog(VERadizoItem *item, VERDDocument *document);

public slots:
    void accept() override;
    void updateEnabled(bool enabled);
    void updatePreview();
    void imageChanged();                                // loads what the source names; failing, it keeps the picture it has
    void selectFile();
    void httpFinished();

private:
    VERadizoImageData &imageData() const;
    void bindOptions();
    bool isSvg() const;
    bool takePicture(QPixmap const &picture, QByteArray const &svg);           // the one that the format asks for
    bool readFile();
    QPixmap renderedSvg() const;
    void store() override;

    QString m_shownSource;                              // what the picture shown came from
    bool m_isFileRead = false;                          // so the source's text is a name, and no picture
    QPixmap m_image;                                    // these two are the item's on OK
    QByteArray m_svg;
    VERadizoHttpClient *m_client;
};
