#pragma once
#include "report/items/veradizoitem.h"
#include <QGroupBox>
#include <memory>

class QLineEdit;
class QPushButton;
class VERDDocument;
namespace Ui { class VERDItemSourcePanel; }

// Where a picture or a text comes from. Its dialog connects the buttons that choose a file and load it.
class VERDItemSourcePanel : public QGroupBox
{
    Q_OBJECT
public:
    explicit VERDItemSourcePanel(QWidget *parent = nullptr);
    ~VERDItemSourcePanel() override;

    QPushButton *buttonSelect() const;
    QPushButton *buttonPreview() const;
    QPushButton *buttonExpBuild() const;
    QLineEdit *sourceEdit() const;

    void setSourceType(VERadizoItem::SourceType type);
    VERadizoItem::SourceType sourceType() const;
    void setSourceText(QString const &text);
    QString sourceText() const;
    void setSourceTypeEnabled(VERadizoItem::SourceType type, bool enabled);
    void setItem(VERadizoItem *item);                   // its kind decides the types on offer
    void setDocument(VERDDocument *document) { m_document = document; }

    void loadItem(VERadizoItem *item, VERDDocument *document);          // those two, and its source
    void storeItem() const;
    bool chooseFile(QString const &caption, QString const &filter);     // its name becomes the source text
    void tellUnreadable();                              // to a user who has asked for the source to be shown

public slots:
    void typeChanged(int type);
    void openExpressionBuilder();

signals:
    void sourceTypeChanged(int type);

protected:
    void changeEvent(QEvent *event) override;

private:
    std::unique_ptr<Ui::VERDItemSourcePanel> ui;
    VERadizoItem *m_item = nullptr;
    VERDDocument *m_document = nullptr;
};
