#pragma once
#include "designer/verdbinding.h"
#include <QDialog>

class QtColorComboBox;
class VERadizoItem;
class VERDDocument;

// What the dialogs of all kinds of item share. Nothing reaches the item before OK, and then only what the user changed.
// The host adapts them as they become the document's children, by class name and object names: those are an interface.
class VERDItemDialog : public QDialog
{
    Q_OBJECT
public:
    virtual void applyChanges();                        // stores, repaints, and marks the document modified
    void discardChanges() { }
    bool hasApplied() const { return m_applied; }       // by OK, or by a button before Cancel

public slots:
    void accept() override;

protected:
    VERDItemDialog(VERadizoItem *item, VERDDocument *document);

    virtual void store() = 0;                           // the widgets into the item
    void bindColor(QtColorComboBox *combo, QColor &color);
    void bindPins(QWidget *left, QWidget *right);       // check boxes; left may be null

    VERadizoItem *const m_item;                         // neither is owned
    VERDDocument *const m_document;
    VERDBinding m_binding;

private:
    bool m_applied = false;
};
