#pragma once
#include "ui_verdprintwhenpanel.h"

class VERadizoItem;
class VERadizoShapeItem;
class VERDDocument;

// Edits when and how an item or a section is printed. For a section, the dialog fills and reads the line edits itself.
class VERDPrintWhenPanel : public QWidget, public Ui::VERDPrintWhenPanelUI
{
    Q_OBJECT
public:
    enum Mode : int { ItemMode, ShapeMode, SectionMode };

    explicit VERDPrintWhenPanel(QWidget *parent = nullptr);

    void setMode(Mode mode);
    void setOptions(VERadizoItem *item, VERDDocument *document);        // item may be null: the document is needed anyway
    void getOptions(VERadizoItem *item);
    void setShapeOptions(VERadizoShapeItem *item, VERDDocument *document);
    void getShapeOptions(VERadizoShapeItem *item);
    void setTocDescriptor(QString const &text) { tocDescriptor->setText(text); }
    void openEditDialog(QLineEdit *edit);

public slots:
    void editPrintWhen();
    void editHtmlOpt() { openEditDialog(htmlOptions); }

private:
    using TextFields = std::vector<std::pair<QLineEdit *, QString *>>;

    TextFields textFields(VERadizoItem *item) const;
    TextFields styleFields(VERadizoShapeItem *item) const;
    static void load(TextFields const &fields);
    static void store(TextFields const &fields);
    void applyFunctionAccess();

    VERDDocument *m_document = nullptr;
};
