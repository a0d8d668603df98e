#pragma once
#include <QWidget>

// A page of a VCComplexWizard, which is its parent. It decides which page follows.
class VCWizardPage : public QWidget
{
    Q_OBJECT
public:
    explicit VCWizardPage(QWidget *pParent = nullptr) : QWidget(pParent) { hide(); }    // the wizard shows it in its turn

    virtual void resetPage() {}                          // each time before it is reached, and when it is left backwards
    virtual VCWizardPage *nextPage() { return nullptr; }
    virtual bool isLastPage() { return false; }
    virtual bool isComplete() { return true; }
    virtual void onActivatedPage() {}                    // before it is shown
    virtual void onPostActivatedPage() {}                // once it has the focus

signals:
    void completeStateChanged();                         // the answer of isComplete may have changed
};
