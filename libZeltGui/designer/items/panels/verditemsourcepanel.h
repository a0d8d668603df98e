#pragma once
#include "report/items/veradizoitem.h"
#include <QGroupBox>
#include <memory>

class QLineEdit;
class QPushButton;
class VERDDocument;
namespace Ui { class VERDItemSourcePanel; }

// Edits the source of a picture or text. The dialog that contains the panel connects the
// buttons that select and load a file.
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
    void setItem(VERadizoItem *item);                   // offers the source types of this item
    void setDocument(VERDDocument *document) { m_document = document; }

    void loadItem(VERadizoItem *item, VERDDocument *document);          // also calls setItem() and setDocument()
    void storeItem() const;
    bool chooseFile(QString const &caption, QString const &filter);     // writes its name into the source text
    void tellUnreadable();                              // shows a message that the source can't be read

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
