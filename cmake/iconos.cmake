# zelt_iconos(Target table): draws the icons in the table during the build and adds them to the library.
# They are linked as one binary resource: compiling three thousand pictures as source code would take half a minute.
add_executable(dibujaiconos ${CMAKE_SOURCE_DIR}/cmake/iconos/dibujaiconos.cpp)
target_link_libraries(dibujaiconos PRIVATE Qt5::Gui Qt5::Svg)

function(zelt_iconos objetivo tabla)
    get_filename_component(carpeta ${tabla} DIRECTORY)
    file(GLOB dibujos CONFIGURE_DEPENDS ${carpeta}/dibujos/*.svg)
    set(salida ${CMAKE_BINARY_DIR}/iconos/${objetivo})
    add_custom_command(OUTPUT ${salida}/iconos.rcc
        COMMAND ${CMAKE_COMMAND} -E rm -rf ${salida}
        COMMAND dibujaiconos ${tabla} ${salida}
        COMMAND Qt5::rcc --binary --format-version 1 --no-compress -o ${salida}/iconos.rcc ${salida}/iconos.qrc
        DEPENDS dibujaiconos ${tabla} ${dibujos}
        COMMENT "Drawing the icons of ${objetivo}" VERBATIM)
    set(fuente ${CMAKE_BINARY_DIR}/iconos/${objetivo}.cpp)
    file(CONFIGURE OUTPUT ${fuente} @ONLY CONTENT [[
#include <QResource>
asm(".section .rodata\n.balign 16\n.globl aIconos@objetivo@\n.hidden aIconos@objetivo@\n"
    "aIconos@objetivo@:\n.incbin \"@salida@/iconos.rcc\"\n.previous\n");
extern "C" const uchar aIconos@objetivo@[];
static const bool bIconos = QResource::registerResource(aIconos@objetivo@);
]])
    set_source_files_properties(${fuente} PROPERTIES OBJECT_DEPENDS ${salida}/iconos.rcc SKIP_AUTOMOC ON)
    target_sources(${objetivo} PRIVATE ${fuente})
endfunction()
