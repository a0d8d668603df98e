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
    void imageChanged();                                // loads the source; if this fails, keeps the old picture
    void selectFile();
    void httpFinished();

private:
    VERadizoImageData &imageData() const;
    void bindOptions();
    bool isSvg() const;
    bool takePicture(QPixmap const &picture, QByteArray const &svg);           // uses one of them, depending on the format
    bool readFile();
    QPixmap renderedSvg() const;
    void store() override;

    QString m_shownSource;                              // source text of the picture that is shown
    bool m_isFileRead = false;                          // the source text is a file name, not a picture
    QPixmap m_image;                                    // m_image and m_svg: stored in the item on OK
    QByteArray m_svg;
    VERadizoHttpClient *m_client;
};
