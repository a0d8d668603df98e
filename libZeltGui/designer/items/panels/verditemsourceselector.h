#pragma once
#include <QWidget>
#include <memory>

namespace Ui { class VERDItemSourceSelector; }

// Three combo boxes with labels. The widget that contains them must fill them.
class VERDItemSourceSelector : public QWidget
{
    Q_OBJECT
public:
    explicit VERDItemSourceSelector(QWidget *parent = nullptr);
    ~VERDItemSourceSelector() override;

private:
    std::unique_ptr<Ui::VERDItemSourceSelector> ui;
};
