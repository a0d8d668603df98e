# zelt_unidades(Target folder [EXCEPTO file…]): compiles all sources below the folder into the target. New files
# are found automatically: a list of files would cause merge conflicts.
#
# The sources of each folder and their moc code are compiled as one unit. This is three times as fast as compiling
# each file, but file-local names must differ within a folder.
function(zelt_unidades objetivo raiz)
    cmake_parse_arguments(PARSE_ARGV 2 arg "" "" EXCEPTO)
    file(GLOB_RECURSE ficheros CONFIGURE_DEPENDS RELATIVE ${raiz} ${raiz}/*.cpp ${raiz}/*.h)
    list(REMOVE_ITEM ficheros ${arg_EXCEPTO} "")
    foreach(fichero ${ficheros})
        get_filename_component(carpeta ${fichero} DIRECTORY)
        string(MAKE_C_IDENTIFIER "${objetivo}_${carpeta}" unidad)
        list(APPEND unidades ${unidad})
        list(APPEND ficheros_${unidad} ${fichero})
    endforeach()
    list(REMOVE_DUPLICATES unidades)

    target_include_directories(${objetivo} PUBLIC $<BUILD_INTERFACE:${raiz}>)
    zelt_formularios(${objetivo} ${raiz})
    foreach(unidad ${unidades})
        zelt_unidad(${unidad} ${objetivo} ${raiz} ${ficheros_${unidad}})
    endforeach()
endfunction()

# Adds the unit of one folder. Its source contains no absolute paths, so that copies of the source tree can share its
# object file in the compiler cache.
function(zelt_unidad unidad objetivo raiz)
    set(fuentes ${ARGN})
    list(FILTER fuentes INCLUDE REGEX "\\.cpp$")
    list(TRANSFORM fuentes REPLACE "^.+$" "#include <\\0>\n" OUTPUT_VARIABLE lineas)
    string(JOIN "" texto ${lineas} "#include \"${unidad}_autogen/mocs_compilation.cpp\"\n")
    file(CONFIGURE OUTPUT ${unidad}.cpp CONTENT "@texto@" @ONLY)

    # Includes the list of files as a CMake file, because moc looks for new classes only after a CMake file has changed.
    list(TRANSFORM ARGN PREPEND ${raiz}/ OUTPUT_VARIABLE ficheros)
    file(CONFIGURE OUTPUT ${unidad}.cmake CONTENT "set(ficheros \"@ficheros@\")\n" @ONLY)
    include(${CMAKE_CURRENT_BINARY_DIR}/${unidad}.cmake)

    add_library(${unidad} OBJECT ${CMAKE_CURRENT_BINARY_DIR}/${unidad}.cpp ${ficheros})
    set_source_files_properties(${ficheros} ${CMAKE_CURRENT_BINARY_DIR}/${unidad}_autogen/mocs_compilation.cpp
        PROPERTIES HEADER_FILE_ONLY ON)
    target_link_libraries(${unidad} PRIVATE Qt5::Core)
    target_include_directories(${unidad} PRIVATE $<TARGET_PROPERTY:${objetivo},INCLUDE_DIRECTORIES>)
    target_compile_definitions(${unidad} PRIVATE $<TARGET_PROPERTY:${objetivo},COMPILE_DEFINITIONS>)
    add_dependencies(${unidad} ${objetivo}_formularios)
    set_property(GLOBAL APPEND PROPERTY ZELT_UNIDADES ${unidad})             # for cmake/indice
    target_sources(${objetivo} PRIVATE $<TARGET_OBJECTS:${unidad}>)
endfunction()

# Creates ui_NAME.h from each NAME.ui below the folder. Doesn't use AUTOUIC, because this needs two builds after a form
# has changed.
function(zelt_formularios objetivo raiz)
    set(salida ${CMAKE_BINARY_DIR}/formularios/${objetivo})
    file(MAKE_DIRECTORY ${salida})
    file(GLOB_RECURSE formularios CONFIGURE_DEPENDS ${raiz}/*.ui)
    foreach(formulario ${formularios})
        get_filename_component(nombre ${formulario} NAME_WE)
        add_custom_command(OUTPUT ${salida}/ui_${nombre}.h
            COMMAND Qt5::uic -o ${salida}/ui_${nombre}.h ${formulario} DEPENDS ${formulario} VERBATIM)
        list(APPEND cabeceras ${salida}/ui_${nombre}.h)
    endforeach()
    add_custom_target(${objetivo}_formularios DEPENDS ${cabeceras})
    target_include_directories(${objetivo} PUBLIC $<BUILD_INTERFACE:${salida}>)
endfunction()

# zelt_biblioteca(Target folder libraries…): adds a shared library. Undefined symbols are errors.
function(zelt_biblioteca objetivo carpeta)
    set(recursos ${CMAKE_SOURCE_DIR}/resources/${carpeta})
    file(GLOB listas CONFIGURE_DEPENDS ${recursos}/*.qrc)
    add_library(${objetivo} SHARED ${listas})
    zelt_unidades(${objetivo} ${CMAKE_SOURCE_DIR}/${carpeta})
    target_include_directories(${objetivo} PUBLIC $<BUILD_INTERFACE:${CMAKE_SOURCE_DIR}/comun>)
    target_link_libraries(${objetivo} PUBLIC ${ARGN})
    target_link_options(${objetivo} PRIVATE -Wl,--no-undefined)
    zelt_idiomas(${objetivo} ${recursos}/idiomas ${objetivo})
    if(EXISTS ${recursos}/iconos.txt)
        zelt_iconos(${objetivo} ${recursos}/iconos.txt)
    endif()
endfunction()
