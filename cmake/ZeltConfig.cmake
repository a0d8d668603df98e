# find_package(Zelt) defines Zelt::ZeltBasica, Zelt::ZeltGui, Zelt::ZeltGuiMap and Zelt::ZeltClientRunGui.
include(CMakeFindDependencyMacro)
find_dependency(Qt5 5.15 COMPONENTS Core Gui Widgets Network QuickWidgets Sql Xml Svg PrintSupport Script ScriptTools
    SerialPort Charts WebEngineWidgets)
include(${CMAKE_CURRENT_LIST_DIR}/ZeltTargets.cmake)
