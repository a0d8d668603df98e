#pragma once
#include "designer/verdbinding.h"
#include <QDialog>

class QtColorComboBox;
class VERadizoItem;
class VERDDocument;

// Base class of the dialogs for all kinds of items. Only what the user has changed is written to the item, on OK. Don't
// rename these dialogs or their widgets: applications adapt them by class name and object name.
class VERDItemDialog : public QDialog
{
    Q_OBJECT
public:
    virtual void applyChanges();                        // stores, repaints, and marks the document modified
    void discardChanges() { }
    bool hasApplied() const { return m_applied; }       // true: after OK or Apply

public slots:
    void accept() override;

protected:
    VERDItemDialog(VERadizoItem *item, VERDDocument *document);

    virtual void store() = 0;                           // writes the values of the widgets to the item
    void bindColor(QtColorComboBox *combo, QColor &color);
    void bindPins(QWidget *left, QWidget *right);       // check boxes; left may be null

    VERadizoItem *const m_item;                         // m_item and m_document aren't owned
    VERDDocument *const m_document;
    VERDBinding m_binding;

private:
    bool m_applied = false;
};
