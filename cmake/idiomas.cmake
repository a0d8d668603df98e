# zelt_idiomas(Target folder Name): compiles the folder's *_en.ts, *_es.ts and *_zh_cn.ts to Name_en.qm etc., and adds
# these to the target's resources. cmake/textos.sh updates textos_*.ts; the other files are edited by hand.
function(zelt_idiomas objetivo carpeta nombre)
    set(salida ${CMAKE_BINARY_DIR}/idiomas/${nombre})
    file(MAKE_DIRECTORY ${salida})
    foreach(idioma en es zh_cn)
        file(GLOB textos CONFIGURE_DEPENDS ${carpeta}/*_${idioma}.ts)
        if(textos)
            add_custom_command(OUTPUT ${salida}/${nombre}_${idioma}.qm
                COMMAND Qt5::lconvert -i ${textos} -o ${salida}/${nombre}_${idioma}.ts
                COMMAND Qt5::lrelease -silent ${salida}/${nombre}_${idioma}.ts -qm ${salida}/${nombre}_${idioma}.qm
                DEPENDS ${textos} VERBATIM)
            list(APPEND catalogos ${salida}/${nombre}_${idioma}.qm)
            string(APPEND ficheros "<file>${nombre}_${idioma}.qm</file>")
        endif()
    endforeach()
    if(NOT catalogos)
        return()
    endif()
    file(CONFIGURE OUTPUT ${salida}/${nombre}.qrc @ONLY
        CONTENT "<RCC><qresource prefix=\"/Resources\">@ficheros@</qresource></RCC>\n")
    add_custom_command(OUTPUT ${salida}/qrc_${nombre}.cpp
        COMMAND Qt5::rcc --format-version 1 --name idiomas_${nombre} -o ${salida}/qrc_${nombre}.cpp ${salida}/${nombre}.qrc
        DEPENDS ${catalogos} ${salida}/${nombre}.qrc VERBATIM)
    set_source_files_properties(${salida}/qrc_${nombre}.cpp PROPERTIES SKIP_AUTOMOC ON)
    target_sources(${objetivo} PRIVATE ${salida}/qrc_${nombre}.cpp)
endfunction()

# zelt_idiomas_qt(Target): adds Debian's Spanish and Chinese translations of Qt to the target's resources. The original
# texts are English.
function(zelt_idiomas_qt objetivo)
    get_target_property(qmake Qt5::qmake IMPORTED_LOCATION)
    execute_process(COMMAND ${qmake} -query QT_INSTALL_TRANSLATIONS OUTPUT_VARIABLE origen OUTPUT_STRIP_TRAILING_WHITESPACE)
    set(salida ${CMAKE_BINARY_DIR}/idiomas/Qt)
    foreach(modulo qt qtbase qtscript qtdeclarative qtquickcontrols qtxmlpatterns qtwebengine)
        foreach(idioma es zh_CN)
            if(EXISTS ${origen}/${modulo}_${idioma}.qm)
                string(TOLOWER ${modulo}_${idioma}.qm nombre)
                string(APPEND ficheros "<file alias=\"${nombre}\">${origen}/${modulo}_${idioma}.qm</file>")
            endif()
        endforeach()
    endforeach()
    file(CONFIGURE OUTPUT ${salida}/qt.qrc @ONLY CONTENT "<RCC><qresource prefix=\"/Resources\">@ficheros@</qresource></RCC>\n")
    add_custom_command(OUTPUT ${salida}/qrc_qt.cpp
        COMMAND Qt5::rcc --format-version 1 --name idiomas_Qt -o ${salida}/qrc_qt.cpp ${salida}/qt.qrc
        DEPENDS ${salida}/qt.qrc VERBATIM)
    set_source_files_properties(${salida}/qrc_qt.cpp PROPERTIES SKIP_AUTOMOC ON)
    target_sources(${objetivo} PRIVATE ${salida}/qrc_qt.cpp)
endfunction()
